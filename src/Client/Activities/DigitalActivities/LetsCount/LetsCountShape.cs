namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>What is counted, and what the tally consists of.</summary>
public enum LetsCountShape
{
    Cross = 0,
    Diamond = 1,
    Heart = 2,
    Square = 3,
    Star = 4,
}
