using System;
using System.Collections.Generic;
using System.Numerics;
using Client.EditorWorldData;
using Client.EditorWorldData.EditorObjects;

namespace WrenfoldTools.Content.Recipes;

/// <summary>A record of an area, as the content build reads it, with its world transform.</summary>
/// <param name="Key">"Group.Record".</param>
/// <param name="File">The record's text file.</param>
/// <param name="Kind">The class of its editor object.</param>
/// <param name="Values">The unparsed values of its file, by property name.</param>
internal sealed record AreaRecord(string Key, string File, Type Kind, IReadOnlyDictionary<string, string> Values, Vector3 Position, Quaternion Rotation)
{
    /// <summary>The record's field name, without its group.</summary>
    public string Name => Key[(Key.IndexOf('.') + 1)..];

    public float Yaw => Client.Physicals.Yaw.Of(Rotation);

    /// <summary>The GUID of the prop or launch cinematic that the area's scene must hold for this record, if any.</summary>
    public string? SceneGuid =>
        Value(nameof(NewInteractiveEditorObject.SceneObjRef)) ?? Value(nameof(EditorObjectActivityLauncher.PlayableDirectorReference));

    public bool Is<T>() where T : EditorObject => Kind.IsAssignableTo(typeof(T));

    /// <summary>The unparsed value of a property; null if it is missing or empty.</summary>
    public string? Value(string property) => Values.GetValueOrDefault(property) is { Length: > 0 } value ? value : null;

    public Vector3 Point(string property) => Value(property) is { } value ? WorldDataText.ParseVector3(value) : Vector3.Zero;
}
