/**
 * Holds the countries to choose from, with their dialling codes and the lengths their national
 * numbers can have. They are written as a text table, which is parsed once, when the module loads:
 * parseRow takes a row apart, parseRange spells out its lengths, and flagOf makes the flag from
 * the code. COUNTRIES keeps the order of the table, which is also the order of the picker. The
 * parsing functions are function declarations, so COUNTRIES can call them from above; as arrow
 * functions in a `const` they wouldn't exist yet at that point.
 */
export interface Country {
  /** Two capital letters. */
  code: string;
  /**
   * Can contain spaces and commas, as in "Saint Helena, Ascension and Tristan da Cunha".
   */
  name: string;
  /**
   * Worked out from `code`, so the table has no column for it.
   */
  flag: string;
  /** With its "+". */
  dialCode: string;
  /** How many digits a number may have after the dialling code, from the shortest on. */
  nationalNumberLengths: number[];
}

/** By name. "5-10,12" stands for every length from 5 to 10, and 12. */
const TABLE = `
AF +93 9 Afghanistan
AX +358 5-12 Åland Islands
AL +355 6-9 Albania
DZ +213 8,9 Algeria
AS +1 10 American Samoa
AD +376 6,8,9 Andorra
AO +244 9 Angola
AI +1 10 Anguilla
AQ +672 6 Antarctica
AG +1 10 Antigua and Barbuda
AR +54 10,11 Argentina
AM +374 8 Armenia
AW +297 7 Aruba
AU +61 5-10,12 Australia
AT +43 4-13 Austria
AZ +994 9 Azerbaijan
BS +1 10 Bahamas
BH +973 8 Bahrain
BD +880 6-10 Bangladesh
BB +1 10 Barbados
BY +375 6-11 Belarus
BE +32 8,9 Belgium
BZ +501 7,11 Belize
BJ +229 8,10 Benin
BM +1 10 Bermuda
BT +975 7,8 Bhutan
BO +591 8,9 Bolivia
BA +387 8,9 Bosnia and Herzegovina
BW +267 7,8,10 Botswana
BV +47 5,8 Bouvet Island
BR +55 8-11 Brazil
IO +246 7 British Indian Ocean Territory
VG +1 10 British Virgin Islands
BN +673 7 Brunei
BG +359 6-9,12 Bulgaria
BF +226 8 Burkina Faso
BI +257 8 Burundi
CV +238 7 Cabo Verde
KH +855 8-10 Cambodia
CM +237 8,9 Cameroon
CA +1 7,10 Canada
BQ +599 7 Caribbean Netherlands
KY +1 10 Cayman Islands
CF +236 8 Central African Republic
TD +235 8 Chad
CL +56 9-11 Chile
CN +86 7-12 China
CX +61 6-10,12 Christmas Island
CC +61 6-10,12 Cocos Islands
CO +57 8,10,11 Colombia
KM +269 7 Comoros
CK +682 5 Cook Islands
CR +506 8,10 Costa Rica
CI +225 10 Côte d'Ivoire
HR +385 7-9 Croatia
CU +53 6-8,10 Cuba
CW +599 7,8 Curaçao
CY +357 8 Cyprus
CZ +420 9-12 Czech Republic
CD +243 7-10 Democratic Republic of the Congo
DK +45 8 Denmark
DJ +253 8 Djibouti
DM +1 10 Dominica
DO +1 10 Dominican Republic
EC +593 8-11 Ecuador
EG +20 8-10 Egypt
SV +503 7,8,11 El Salvador
GQ +240 9 Equatorial Guinea
ER +291 7 Eritrea
EE +372 7,8,10 Estonia
SZ +268 8,9 Eswatini
ET +251 9 Ethiopia
FK +500 5 Falkland Islands
FO +298 6 Faroe Islands
FJ +679 7,11 Fiji
FI +358 5-12 Finland
FR +33 9 France
GF +594 9 French Guiana
PF +689 6,8,9 French Polynesia
TF +262 9 French Southern Territories
GA +241 7,8 Gabon
GM +220 7 Gambia
GE +995 9 Georgia
DE +49 4-15 Germany
GH +233 8,9 Ghana
GI +350 8 Gibraltar
GR +30 10-12 Greece
GL +299 6 Greenland
GD +1 10 Grenada
GP +590 9 Guadeloupe
GU +1 10 Guam
GT +502 8,11 Guatemala
GG +44 7,9,10 Guernsey
GN +224 8,9 Guinea
GW +245 7,9 Guinea-Bissau
GY +592 7 Guyana
HT +509 8 Haiti
HM +672 6 Heard Island and McDonald Islands
HN +504 8,11 Honduras
HK +852 5-9,11 Hong Kong
HU +36 8,9 Hungary
IS +354 7,9 Iceland
IN +91 8-13 India
ID +62 7-17 Indonesia
IR +98 4-7,10 Iran
IQ +964 8-10 Iraq
IE +353 7-10 Ireland
IM +44 10 Isle of Man
IL +972 7-12 Israel
IT +39 6-12 Italy
JM +1 10 Jamaica
JP +81 8-17 Japan
JE +44 10 Jersey
JO +962 8,9 Jordan
KZ +7 10,14 Kazakhstan
KE +254 7-10 Kenya
KI +686 5,8 Kiribati
XK +383 8-12 Kosovo
KW +965 7,8 Kuwait
KG +996 9,10 Kyrgyzstan
LA +856 8-10 Laos
LV +371 8 Latvia
LB +961 7,8 Lebanon
LS +266 8 Lesotho
LR +231 7-9 Liberia
LY +218 9 Libya
LI +423 7,9 Liechtenstein
LT +370 8 Lithuania
LU +352 4-11 Luxembourg
MO +853 7,8 Macau
MG +261 9 Madagascar
MW +265 7,9 Malawi
MY +60 8-10 Malaysia
MV +960 7,10 Maldives
ML +223 8 Mali
MT +356 8 Malta
MH +692 7 Marshall Islands
MQ +596 9 Martinique
MR +222 8 Mauritania
MU +230 7,8,10 Mauritius
YT +262 9 Mayotte
MX +52 10 Mexico
FM +691 7 Micronesia
MD +373 8 Moldova
MC +377 8,9 Monaco
MN +976 8-10 Mongolia
ME +382 8,9 Montenegro
MS +1 10 Montserrat
MA +212 9 Morocco
MZ +258 8,9 Mozambique
MM +95 6-10 Myanmar
NA +264 8,9 Namibia
NR +674 7 Nauru
NP +977 8,10,11 Nepal
NL +31 5-11 Netherlands
NC +687 6 New Caledonia
NZ +64 5-10 New Zealand
NI +505 8 Nicaragua
NE +227 8 Niger
NG +234 10-14 Nigeria
NU +683 4,7 Niue
NF +672 6 Norfolk Island
KP +850 8,10 North Korea
MK +389 8 North Macedonia
MP +1 10 Northern Mariana Islands
NO +47 5,8 Norway
OM +968 7-9 Oman
PK +92 8-12 Pakistan
PW +680 7 Palau
PS +970 8-10 Palestine
PA +507 7,8,10,11 Panama
PG +675 7,8 Papua New Guinea
PY +595 6-11 Paraguay
PE +51 8,9 Peru
PH +63 6,8-13 Philippines
PN +64 5-10 Pitcairn
PL +48 6-10 Poland
PT +351 9 Portugal
PR +1 10 Puerto Rico
QA +974 7-9,11 Qatar
CG +242 9 Republic of the Congo
RE +262 9 Réunion
RO +40 6,9 Romania
RU +7 10,14 Russia
RW +250 8,9 Rwanda
BL +590 9 Saint Barthélemy
SH +290 4,5 Saint Helena, Ascension and Tristan da Cunha
KN +1 10 Saint Kitts and Nevis
LC +1 10 Saint Lucia
MF +590 9 Saint Martin
PM +508 6,9 Saint Pierre and Miquelon
VC +1 10 Saint Vincent and the Grenadines
WS +685 5-7,10 Samoa
SM +378 8,10 San Marino
ST +239 7 São Tomé and Príncipe
SA +966 9,10 Saudi Arabia
SN +221 9 Senegal
RS +381 6-12 Serbia
SC +248 7 Seychelles
SL +232 8 Sierra Leone
SG +65 8,10,11 Singapore
SX +1 10 Sint Maarten
SK +421 6,7,9 Slovakia
SI +386 5-8 Slovenia
SB +677 5,7 Solomon Islands
SO +252 6-9 Somalia
ZA +27 5-10 South Africa
GS +500 5 South Georgia and the South Sandwich Islands
KR +82 5,6,8-14 South Korea
SS +211 9 South Sudan
ES +34 9 Spain
LK +94 9 Sri Lanka
SD +249 9 Sudan
SR +597 6,7 Suriname
SJ +47 5,8 Svalbard and Jan Mayen
SE +46 6-10,12 Sweden
CH +41 9,12 Switzerland
SY +963 8,9 Syria
TW +886 7-11 Taiwan
TJ +992 9 Tajikistan
TZ +255 9 Tanzania
TH +66 8-10,13 Thailand
TL +670 7,8 Timor-Leste
TG +228 8 Togo
TK +690 4-7 Tokelau
TO +676 5,7 Tonga
TT +1 10 Trinidad and Tobago
TN +216 8 Tunisia
TR +90 7,10,12,13 Turkey
TM +993 8 Turkmenistan
TC +1 10 Turks and Caicos Islands
TV +688 5-7 Tuvalu
UG +256 9 Uganda
UA +380 9,10 Ukraine
AE +971 5-12 United Arab Emirates
GB +44 7,9,10 United Kingdom
US +1 10 United States
UM +1 10 United States Minor Outlying Islands
VI +1 10 United States Virgin Islands
UY +598 4-13 Uruguay
UZ +998 9 Uzbekistan
VU +678 5,7 Vanuatu
VA +39 6-12 Vatican City
VE +58 10 Venezuela
VN +84 7-10 Vietnam
WF +681 6,9 Wallis and Futuna
EH +212 9 Western Sahara
YE +967 7-9 Yemen
ZM +260 9 Zambia
ZW +263 5-10 Zimbabwe
`;

/**
 * The table's text begins and ends with a line break. Without `trim`, each would leave an empty
 * row, parsed into a country with an empty code and a length of 0. DEFAULT_COUNTRY searches this
 * list, so it has to come after it.
 */
export const COUNTRIES: readonly Country[] = TABLE.trim().split('\n').map(parseRow);

/** The table has it. */
export const DEFAULT_COUNTRY = COUNTRIES.find(({ code }) => code === 'GB') as Country;

/**
 * The first three parts of a row are columns, and all that follows is the name, joined again with
 * the spaces it was split at. "AX +358 5-12 Åland Islands" gives AX, +358, the lengths 5 to 12 and
 * "Åland Islands". Exactly one space may stand between columns: a second one makes an empty part
 * and shifts what comes after it.
 */
function parseRow(row: string): Country {
  // The defaults keep the types free of `undefined`. A row with too few parts therefore raises no
  // error, but gets empty strings.
  const [code = '', dialCode = '', lengths = '', ...name] = row.split(' ');
  // The lengths are not sorted here, so the table has to list them from the shortest on.
  // getNationalDigits takes the last one as the longest: "12,5-10" would end in 10, and a number
  // of 12 digits would be cut.
  return {
    code,
    dialCode,
    name: name.join(' '),
    flag: flagOf(code),
    nationalNumberLengths: lengths.split(',').flatMap(parseRange),
  };
}

/**
 * Both ends count, hence the 1 that is added: "5-10" has 10 - 5 + 1 = 6 lengths, from 5 to 10. A
 * single "8" has no second part, so `last` falls back to `first` and the result is [8].
 */
function parseRange(range: string): number[] {
  // `last` can default to `first` because destructuring goes from left to right. A range written
  // backwards, as "10-5", comes to a length of -4, which Array.from treats as 0, so it yields no
  // lengths.
  const [first = 0, last = first] = range.split('-').map(Number);
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}

/** A flag is its country's letters in a script of their own. */
function flagOf(code: string): string {
  // Moves a capital letter to the same place in the alphabet of regional indicators. 65 is "A", so
  // "G", which is 71, becomes 0x1f1e6 + 6 = 0x1f1ec, and "B" becomes 0x1f1e7. Small letters would
  // land beyond the 26 indicators.
  const toRegionalIndicator = (letter: string) => (letter.codePointAt(0) ?? 0) - 65 + 0x1f1e6;
  // Two indicators in a row are drawn as one flag where the system's font has it, which is why the
  // letters are joined with nothing between them.
  return String.fromCodePoint(...Array.from(code, toRegionalIndicator));
}
