namespace Client.GameData.Generated;

/// <summary>The chances and amounts of rewards, in percent and in coins, and the factors of experience points. Not used at present.</summary>
/// <remarks>The chance of a present is in <see cref="Sequences.RewardCoinsOrItem.RewardCoinsOrItemSequence"/>.</remarks>
public static class RewardsData
{
    public const float _XPMultiplierFactor = 1.0f;
    public const float _XPMinMultiplier = 0.0f;
    public const int _XPPerLevel = 100;
    public const int _NumCompletedElementsForPresentation = 5;

    public const int _PercentageChanceOfCoins = 95;
    public const int _PercentageChanceOfSomeCoins = 22;
    public const int _PercentageChanceOfManyCoins = 5;

    public const int _NumCoinsToAwardForFewCoins = 5;
    public const int _NumCoinsToAwardForSomeCoins = 8;
    public const int _NumCoinsToAwardForManyCoins = 12;

    public const float _ElementMasteredMultiplier = 3.4f;
    public const float _ElementSeenMultiplier = 0.15f;
    public const float _ChunkIndexMultiplier = 0.65f;

    public static int PercentageChanceOfClothing => 100 - _PercentageChanceOfCoins;

    public static int PercentageChanceOfFewCoins => 100 - _PercentageChanceOfSomeCoins - _PercentageChanceOfManyCoins;
}
