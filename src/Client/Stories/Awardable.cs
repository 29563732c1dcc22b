namespace Client.Stories;

/// <summary>A reward that a story can give to the player. Not used at present.</summary>
public abstract class Awardable
{
    public abstract void Award();
}
