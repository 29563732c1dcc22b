namespace GameEngine;

/// <summary>What a clip of a timeline does. Derive from it to make a new kind of clip.</summary>
public abstract class ClipAsset : AuthoredAsset
{
    /// <summary>The asset's natural length in seconds; 0 if the author must set it.</summary>
    public virtual double Length => 0;

    /// <summary>Creates the clip's playable. Runs once for each graph.</summary>
    /// <param name="graph">The graph that is being built.</param>
    /// <param name="owner">The object of the director.</param>
    public abstract Playable CreatePlayable(TimelineGraph graph, SceneObject owner);
}
