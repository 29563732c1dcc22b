namespace GameEngine;

/// <summary>What a clip of a timeline does. Derive from it to make a new kind of clip.</summary>
public abstract class ClipAsset : AuthoredAsset
{
    /// <summary>How long the asset lasts by itself, in seconds; 0 if that is for its author to say.</summary>
    public virtual double Length => 0;

    /// <summary>Makes the running form of the clip. Runs once for each graph.</summary>
    /// <param name="graph">The graph that is being built.</param>
    /// <param name="owner">The object of the director.</param>
    public abstract Playable CreatePlayable(TimelineGraph graph, SceneObject owner);
}
