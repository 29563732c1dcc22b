namespace Client.Stories;

/// <summary>A reward that a story can give to the player.</summary>
public abstract class Awardable
{
    public abstract void Award();
}
