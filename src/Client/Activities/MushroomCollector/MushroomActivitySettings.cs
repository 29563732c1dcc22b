namespace Client.Activities.MushroomCollector;

/// <summary>The numbers by which the game is tuned, in metres and seconds.</summary>
public static class MushroomActivitySettings
{
    public const float MushroomInteractRangeForPlayer = 1.2f;

    /// <summary>Of the outer ring of mushrooms, and so of a bed.</summary>
    public const float PrimaryMushroomRadius = 1.25f;
    public const int PrimaryMushroomMin = 10;
    public const int PrimaryMushroomMax = 14;
    public const float SecondaryMushroomRadius = 0.8f;
    public const int SecondaryMushroomMin = 4;
    public const int SecondaryMushroomMax = 6;

    public const float MushroomScaleMin = 0.9f;
    public const float MushroomScaleMax = 1.1f;
    public const float MushroomGrowTimeMin = 0.6f;
    public const float MushroomGrowTimeMax = 1.8f;
    public const float MushroomSpawnRate = 0.1f;

    /// <summary>How long a classmate looks about between two mushrooms.</summary>
    public const float StudentWaitMin = 0.3f;
    public const float StudentWaitMax = 0.4f;

    /// <summary>A share of the speed with which children run in the world.</summary>
    public const float RunSpeed = 0.8f;

    public const float BoostMushroomDuration = 30;
    public const float BoostMushroomSpeedMultiplier = 1.2f;

    public const float BoostKickstartDuration = 2;
    public const float BoostKickstartSpeedMultiplier = 4;

    public const float MagnetDuration = 30;
    public const float MagnetRange = 1.5f;
    public const int MagnetScore = 2;

    public const float IceMushroomDuration = 10;
    public const int IceMushroomHitMin = 7;

    /// <summary>One more than the most taps that the ice can take.</summary>
    public const int IceMushroomHitMax = 11;

    /// <summary>How long after the mushroom was picked the bomb appears.</summary>
    public const float BombMushroomDelay = 0;
    public const float BombMushroomTimeBeforeExplode = 1;
    public const float BombMushroomRange = 8;
    public const float BombMushroomStunDuration = 1.5f;

    /// <summary>How far above the ground the harvest of the celebration comes out.</summary>
    public const float WoWParticleSystemYOffset = 0;

    public const float CollectionZoomDistance = 7;
    public const float CollectionZoomDistanceThreshold = 1.5f;

    /// <summary>In truth a slowness: the pull gets stronger as this runs down.</summary>
    public const float InitialPullSpeed = 200;
    public const float PullSpeedIncreasePerSecond = 50;
    public const float DistanceToPullAllCharacters = 0.8f;
    public const float MaxPullTime = 3;
    public const float ExtraPullTime = 0.5f;

    /// <summary>Whether nobody can walk while being pulled.</summary>
    public const bool ShouldDenyInput = true;

    public const int NumberOfFailTimesBeforeMonkeyShowsUp = 2;
}
