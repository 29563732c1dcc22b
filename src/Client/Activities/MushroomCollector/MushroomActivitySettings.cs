namespace Client.Activities.MushroomCollector;

/// <summary>The tuning values of the mushroom game, in metres and seconds.</summary>
public static class MushroomActivitySettings
{
    public const float MushroomInteractRangeForPlayer = 1.2f;

    /// <summary>The radius of the outer ring of mushrooms, which is also that of a bed.</summary>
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

    /// <summary>The time between two mushrooms that come up.</summary>
    public const float MushroomSpawnRate = 0.1f;

    /// <summary>The shortest pause of a classmate between two mushrooms.</summary>
    public const float StudentWaitMin = 0.3f;

    public const float StudentWaitMax = 0.4f;

    /// <summary>The running speed, relative to the one in the world.</summary>
    public const float RunSpeed = 0.8f;

    public const float BoostMushroomDuration = 30;
    public const float BoostMushroomSpeedMultiplier = 1.2f;

    // Not used at present, because no mushroom gives this boost.
    public const float BoostKickstartDuration = 2;
    public const float BoostKickstartSpeedMultiplier = 4;

    public const float MagnetDuration = 30;
    public const float MagnetRange = 1.5f;
    public const int MagnetScore = 2;

    public const float IceMushroomDuration = 10;
    public const int IceMushroomHitMin = 7;

    /// <summary>The exclusive upper bound of the number of taps that break the ice.</summary>
    public const int IceMushroomHitMax = 11;

    /// <summary>The time between picking the mushroom and the appearance of the bomb.</summary>
    public const float BombMushroomDelay = 0;

    public const float BombMushroomTimeBeforeExplode = 1;
    public const float BombMushroomRange = 8;
    public const float BombMushroomStunDuration = 1.5f;

    /// <summary>The height above the ground at which the celebration's fountains of mushrooms begin.</summary>
    public const float WoWParticleSystemYOffset = 0;

    /// <summary>The distance of the camera from a bed while the child picks there.</summary>
    public const float CollectionZoomDistance = 7;

    /// <summary>The distance between the child and the middle of the bed up to which the camera stays close.</summary>
    public const float CollectionZoomDistanceThreshold = 1.5f;

    /// <summary>The initial inertia of the pulled actors. Despite its name, a higher value makes them slower.</summary>
    public const float InitialPullSpeed = 200;

    public const float PullSpeedIncreasePerSecond = 50;
    public const float DistanceToPullAllCharacters = 0.8f;
    public const float MaxPullTime = 3;
    public const float ExtraPullTime = 0.5f;

    /// <summary>Whether walking is disabled while everybody is being pulled.</summary>
    public const bool ShouldDenyInput = true;

    public const int NumberOfFailTimesBeforeMonkeyShowsUp = 2;
}
