namespace Driftward.Game;

/// <summary>The playable heroes. The numbers are stored in saves.</summary>
public enum HeroType
{
    None = 0,
    Test = 1,
    Red = 1000,
    Nana = 1010,
    Robin = 1020,
    Thunderer = 1030,
    Kiba = 1040,
    Thebe = 1050,
    Horus = 2010,
    Anubis = 2020,
    Hathor = 2050,
    Ragnar = 3000,
    Gunnhild = 3010,
    Frigg = 3020,
    Brunhild = 3030,
    Sigurd = 3040,
    Heimdall = 4000,
    Meteus = 4010,
}
