using System;

namespace GameEngine;

/// <summary>Resolves "@path" references while a template or scene is built.</summary>
/// <param name="Source">The path of the asset that error messages name.</param>
/// <param name="Find">Returns the object at a path, or null.</param>
internal sealed record TemplateReferences(string Source, Func<string, SceneObject?> Find)
{
    /// <summary>Creates the references of a template, whose paths begin below its root.</summary>
    public static TemplateReferences Below(string source, SceneObject root) => new(source, root.Find);

    /// <summary>Creates the references of a scene, whose paths begin with the name of a root.</summary>
    public static TemplateReferences In(string source, Scene scene) => new(source, path =>
    {
        var slash = path.IndexOf('/');
        var name = slash < 0 ? path : path[..slash];
        var root = scene.RootList.Find(candidate => candidate.Name == name);
        return root?.SceneObject.Find(slash < 0 ? "" : path[(slash + 1)..]);
    });

    /// <summary>
    /// Returns the object at a path, its component of the given type, or the timeline track that follows a "#". If it is missing, reports that
    /// and returns null.
    /// </summary>
    public EngineObject? Get(string path, Type type)
    {
        var mark = path.LastIndexOf('#');
        if (mark > 0)
            return TrackAt(path, path[..mark], path[(mark + 1)..]);
        var sceneObject = Find(path);
        EngineObject? found = sceneObject == null || type.IsAssignableFrom(typeof(SceneObject)) ? sceneObject : sceneObject.Get(type);
        if (found == null)
            ContentPack.Report(new ContentFault(Source, 0, $"there is no {type.Name} at \"@{path}\""));
        return found;
    }

    /// <summary>Returns a track of a director's timeline: "@Song Director#Kid 1" is the track "Kid 1" of the object "Song Director".</summary>
    private TimelineTrack? TrackAt(string path, string director, string name)
    {
        var outputs = Find(director)?.Get<TimelineDirector>()?.Outputs ?? [];
        foreach (var output in outputs)
        {
            if (output.Track.Name == name)
                return output.Track;
        }

        ContentPack.Report(new ContentFault(Source, 0, $"there is no track at \"@{path}\""));
        return null;
    }
}
