namespace GameEngine;

/// <summary>The base class of timeline clip assets, which define what a clip does. Derive from it to add a new kind of clip.</summary>
public abstract class ClipAsset : AuthoredAsset
{
    /// <summary>The default length of a clip in seconds; 0 if the author must set it.</summary>
    public virtual double Length => 0;

    /// <summary>Creates the clip's playable. It is called once for each graph.</summary>
    /// <param name="graph">The graph that is being built.</param>
    /// <param name="owner">The director's object.</param>
    public abstract Playable CreatePlayable(TimelineGraph graph, SceneObject owner);
}
