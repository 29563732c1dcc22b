namespace Client.Stories;

/// <summary>Something that a story can give to the child.</summary>
public abstract class Awardable
{
    public abstract void Award();
}
