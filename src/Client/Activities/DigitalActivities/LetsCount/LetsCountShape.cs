namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>The shape that is counted, which is also the icon of the tally.</summary>
public enum LetsCountShape
{
    Cross = 0,
    Diamond = 1,
    Heart = 2,
    Square = 3,
    Star = 4,
}
