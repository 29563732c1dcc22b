/*
 * Holds the placement data of a prop and keeps it in step with what a viewer shows. The
 * interaction point and the light map values each have a stored field and, once a preview exists,
 * a live copy on that preview; setters write both, and getters prefer the live one. Values set
 * before there is a preview therefore wait in the fields until PostLoad or
 * SetInteractionPointPreview copies them over. PostLoad also converts the older single hand prop
 * into the lists, so it has to run after the properties have been filled.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Client.EditorWorldData.RuntimeObjects;
using Client.Enums;
using Client.InteractiveWorld;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.EditorWorldData.EditorObjects;

/// <summary>Places an interactive prop, such as a slide, a guitar or a bed.</summary>
public class NewInteractiveEditorObject : EditorObject
{
    /// <summary>The template of each entry of <see cref="PropTypes"/>; null where none could be loaded. Not used at present.</summary>
    public List<SceneObject?> PropObjects = [];

    [Obsolete("Left here for the sake of converted assets")]
    public SceneObject? PropObject;

    /// <summary>
    /// While this is set, its transform is the source of the interaction point and rotation, and
    /// the two fields below are only the fallback.
    /// </summary>
    private SceneObject? _interactionPointPreviewObject;
    private Vector3 _interactionPoint;
    private Quaternion _interactionPointRotation;
    /// <summary>
    /// Read by PostLoad only when PropTypes is null.
    /// </summary>
    private PrefabTypeObject? _propType;
    private int _lightmapIndex;
    private int _realtimeLightmapIndex;
    private Vector4 _lightmapScaleOffset;
    private Vector4 _realtimeLightmapScaleOffset;

    public string? CustomNameTag { get; set; }

    /// <summary>The point at which the player stands to play, in world coordinates.</summary>
    public Vector3 InteractionPoint
    {
        // Reading the preview's transform means that moving the preview in the scene changes this
        // value without a call to the setter.
        get => _interactionPointPreviewObject?.Transform.Position ?? _interactionPoint;
        set
        {
            _interactionPoint = value;
            _interactionPointPreviewObject?.Transform.Position = value;
        }
    }

    public Quaternion InteractionPointRotation
    {
        get => _interactionPointPreviewObject?.Transform.Rotation ?? _interactionPointRotation;
        set
        {
            _interactionPointRotation = value;
            _interactionPointPreviewObject?.Transform.Rotation = value;
        }
    }

    public PrefabTypeObject? PrefabType { get; set; }

    [Obsolete("Left here for the sake of conversion of existing assets")]
    public PrefabTypeObject? PropType
    {
        get => _propType;
        set => _propType = value;
    }

    /// <summary>The objects that the player holds during the interaction.</summary>
    public List<PrefabTypeObject?>? PropTypes { get; set; }

    /// <summary>The bone that holds each entry of <see cref="PropTypes"/>.</summary>
    public List<string>? PropBones { get; set; }

    public EditorObjectCamera? InteractedCamera { get; set; }

    public LerpMode InteractedCameraLerpMode { get; set; }

    public float InteractedCameraExitDelay { get; set; }

    public float PropLifetime { get; set; }

    public bool UsesLoopingAnimation { get; set; }

    public SerializableFieldInfo? PlayerAnimation { get; set; }

    public int LightmapIndex
    {
        // With a preview renderer present, the renderer's own value is returned, even if it
        // differs from the field.
        get => PreviewRenderer?.LightMapIndex ?? _lightmapIndex;
        set
        {
            _lightmapIndex = value;
            PreviewRenderer?.LightMapIndex = value;
        }
    }

    public int RealtimeLightmapIndex
    {
        get => PreviewRenderer?.RealtimeLightMapIndex ?? _realtimeLightmapIndex;
        set
        {
            _realtimeLightmapIndex = value;
            PreviewRenderer?.RealtimeLightMapIndex = value;
        }
    }

    public Vector4 LightmapScaleOffset
    {
        get => PreviewRenderer?.LightMapPlace ?? _lightmapScaleOffset;
        set
        {
            _lightmapScaleOffset = value;
            PreviewRenderer?.LightMapPlace = value;
        }
    }

    public Vector4 RealtimeLightmapScaleOffset
    {
        get => PreviewRenderer?.RealtimeLightMapPlace ?? _realtimeLightmapScaleOffset;
        set
        {
            _realtimeLightmapScaleOffset = value;
            PreviewRenderer?.RealtimeLightMapPlace = value;
        }
    }

    /// <summary>The prop's object in the area scene.</summary>
    public GuidReference? SceneObjRef { get; set; }

    /// <summary>
    /// Looked up on each access instead of cached, so a replaced preview object is picked up. Null
    /// without a preview or without a renderer on it.
    /// </summary>
    private Renderer? PreviewRenderer => PreviewObject?.Get<Renderer>();

    public override Type GetRuntimeType() => typeof(NewInteractiveRuntimeObject);

    public ObjectTemplate? LoadKidPrefab() => LoadTemplate(KidTemplate);

    /// <summary>Puts a viewer's stand-in for the player at the interaction point, which from then on follows the stand-in.</summary>
    public void SetInteractionPointPreview(SceneObject preview)
    {
        // The stored point must be copied before the preview is assigned: after that, the getters
        // would return the preview's own transform.
        preview.Transform.Position = InteractionPoint;
        preview.Transform.Rotation = InteractionPointRotation;
        _interactionPointPreviewObject = preview;
    }

    /// <summary>Not used at present.</summary>
    public void AddInteractedCamera()
    {
        // An existing camera is kept, so repeated calls add no second child.
        if (InteractedCamera != null)
            return;
        var child = new SceneObject("Interacted Camera");
        child.Transform.SetParent(Transform, keepWorld: false);
        InteractedCamera = child.Add<EditorObjectCamera>();
    }

    public override void PostLoad()
    {
        PreviewType = EditorObjectPreviewType.Custom;
        // Comes before ResourcePathOf, which looks keys up in the asset mappings.
        if (ContentPack.IsOpen)
            AssetMappings.Initialize();
        if (ResourcePathOf(PrefabType) is { } previewPath)
            CustomPreviewPrefabName = previewPath;
        ApplyLightmaps();
        if (PropTypes == null)
        {
            // Only null triggers the conversion; an empty list means no hand props and stays. With
            // PropType set, both lists get one entry; without it, both become empty. Either way
            // they stay equal in length, since bones are matched to props by index.
            PropTypes = _propType != null ? [_propType] : [];
            PropBones = _propType != null ? [NewInteractiveProp.DefaultBone] : [];
        }

        // ConvertAll keeps order and length, so entry i here belongs to entry i of PropTypes, with
        // null holding the place of a failed load.
        PropObjects = PropTypes.ConvertAll(static propType => LoadTemplate(ResourcePathOf(propType))?.Root);
    }

    /// <summary>
    /// Gives the first mapped path without its extension, or null if the type or its key is null or
    /// no content pack is open.
    /// </summary>
    private static string? ResourcePathOf(PrefabTypeObject? type) =>
        type?.EnumObject is { } key && ContentPack.IsOpen ? PathHelper.GetFileNameAndPathWithoutExtension(Asset.Mappings[key][0]) : null;

    private void ApplyLightmaps()
    {
        if (PreviewRenderer is not { } renderer)
            return;
        // Reads the fields, not the properties, whose getters would return the renderer's current
        // values and so change nothing.
        renderer.LightMapIndex = _lightmapIndex;
        renderer.LightMapPlace = _lightmapScaleOffset;
        renderer.RealtimeLightMapIndex = _realtimeLightmapIndex;
        renderer.RealtimeLightMapPlace = _realtimeLightmapScaleOffset;
    }
}
