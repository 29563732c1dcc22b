namespace Client.Activities;

/// <summary>The speaker of a sentence in the language revision.</summary>
public enum Speaker
{
    Narrator = 0,
    Student = 1,
    Girl = 2,
    Boy = 3,
    Mole = 4,
    Bat = 5,
    Squirrel = 6,
    Otter = 7,
}
