namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>The colour of the counting game's background and tally bar.</summary>
public enum LetsCountColour
{
    Blue = 0,
    Green = 1,
    Pink = 2,
    Yellow = 3,
}
