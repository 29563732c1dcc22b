namespace GameEngine;

/// <summary>What a clip of a timeline does. Derive from it to make a new kind of clip.</summary>
public abstract class ClipAsset : AuthoredAsset
{
    /// <summary>Makes the running form of the clip. Runs once for each graph.</summary>
    /// <param name="graph">The graph that is being built.</param>
    /// <param name="owner">The object of the director.</param>
    public abstract Playable CreatePlayable(TimelineGraph graph, SceneObject owner);
}
