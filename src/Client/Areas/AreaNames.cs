namespace Client.Areas;

/// <summary>All areas of the world. Saved data refers to the names, by which <see cref="StaticAreaData"/> also finds the data classes.</summary>
public enum AreaNames
{
    Undefined = 0,
    World = 1,
    Bedroom = 2,
    Kitchen = 3,
    FishingHole = 4,
    Observatory = 5,
    Formal_Garden = 6,
    MusicRoom = 7,
    Observatory_Tower = 8,
    RobotStation = 9,
    Mushroom_World = 15,
    Mushroom_Greenhouse = 16,
    Mushroom_Barn = 17,
    Mushroom_Beach = 18,
    Mushroom_Cave = 19,
    Monster_Clouds = 20,
    Monster_Garden = 21,
    Monster_Kitchen = 22,
    Monster_Lake = 23,
    FishingHole_World = 40,
    FishingHole_Beach = 41,
    FishingHole_Cave = 42,
    FishingHole_IceLake = 43,
}
