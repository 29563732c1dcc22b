using System;
using System.Numerics;
using Client.Areas;
using GameEngine;
using Tech.Engine.DebugDrawing;
using Tech.General;

namespace Client.EditorWorldData;

/// <summary>The authoring form of one placement record; by itself it is a plain marker point.</summary>
/// <remarks>
/// Every public property that an editor class declares with a getter and a setter is saved in the object's text file. Those that the runtime type
/// has too are also set in the generated area data, unless their <see cref="SerializeCondition"/> rules it out. The game never creates editor objects.
/// </remarks>
public class EditorObject : ScriptComponent
{
    protected const string KidTemplate = "World/Physicals/Actors/Kid";

    private const string MonsterTemplate = "Activities/SpellFighting/Physicals/Monsters/Gremlin";
    private const string PortalTemplate = "Activities/SpellFighting/Physicals/Portal";

    /// <summary>The radius of a sphere and the edge of a cube that mark an object of scale 1, in metres.</summary>
    private const float MarkerSize = 0.25f;

    /// <summary>A GUID as text. It names the object's file, and references to the object store it.</summary>
    public string ID = "";

    /// <summary>The file that the object was created from; empty for a new object.</summary>
    public string Filename = "";

    /// <summary>True while code is generated, which switches <see cref="Position"/> and <see cref="Rotation"/> to world coordinates.</summary>
    public bool SavingCode;

    /// <summary>The scene object that a viewer shows for this object, if any.</summary>
    public SceneObject? PreviewObject;

    private EditorObject? _parentObject;
    private EditorObjectPreviewType _previewType;

    /// <summary>Relative to the parent, except when read while <see cref="SavingCode"/> is set.</summary>
    public Vector3 Position
    {
        get => SavingCode ? Transform.Position : Transform.LocalPosition;
        set => Transform.LocalPosition = value;
    }

    /// <summary>Relative to the parent, except when read while <see cref="SavingCode"/> is set.</summary>
    public Quaternion Rotation
    {
        get => SavingCode ? Transform.Rotation : Transform.LocalRotation;
        set => Transform.LocalRotation = value;
    }

    public Vector3 LocalScale
    {
        get => Transform.LocalScale;
        set => Transform.LocalScale = value;
    }

    /// <summary>The name of the scene object. It is declared again here because only properties of editor objects are saved.</summary>
    public override string Name
    {
        get => base.Name;
        set => base.Name = value;
    }

    public EditorObjectPreviewType PreviewType
    {
        get => _previewType;
        set
        {
            _previewType = value;
            LoadPreview(value switch
            {
                EditorObjectPreviewType.Student => KidTemplate,
                EditorObjectPreviewType.Monster => MonsterTemplate,
                EditorObjectPreviewType.Portal => PortalTemplate,
                _ => null,
            });
        }
    }

    /// <summary>Setting a resource path loads that template as the preview. The path itself is not kept.</summary>
    public string CustomPreviewPrefabName
    {
        get => "";
        set => LoadPreview(value);
    }

    /// <summary>The editor object above this one. A new value takes effect in <see cref="AttachToParent"/>.</summary>
    public EditorObject? ParentObject
    {
        get => Transform.Parent?.Get<EditorObject>();
        set => _parentObject = value;
    }

    /// <summary>The area that is being edited, which gives the active scene its name.</summary>
    protected static AreaNames ActiveArea => Enum.Parse<AreaNames>(Scenes.Active.Name);

    /// <summary>Returns the top-level editor object at or above a transform.</summary>
    public static EditorObject GetSubAreaEditorObject(Transform transform)
    {
        while (transform.Parent?.Get<EditorObject>() != null)
            transform = transform.Parent;
        return transform.Get<EditorObject>()!;
    }

    /// <summary>Returns the class of the placement record that stands for this object in the game.</summary>
    public virtual Type GetRuntimeType() => typeof(RuntimeObject);

    /// <summary>Returns the name of the object's field in the generated code: the names on its path below the top level, joined by underscores.</summary>
    public string GetCodeSafeName()
    {
        var name = AssetHelper.SanitizeMemberName(Name);
        return ParentObject is { ParentObject: not null } parent ? $"{parent.GetCodeSafeName()}_{name}" : name;
    }

    public string GetSubAreaName() => GetSubAreaEditorObject(Transform).Name;

    public string GetFullyQualifiedSubAreaName() => $"{Scenes.Active.Name}AreaData.{GetSubAreaName()}";

    public string GetFullyQualifiedName() => $"{GetFullyQualifiedSubAreaName()}.{GetCodeSafeName()}";

    /// <summary>Moves the object below the parent that was set, or below the world data root if there is none.</summary>
    public void AttachToParent()
    {
        if (_parentObject != null)
            Transform.SetParent(_parentObject.Transform, keepWorld: false);
        else
            Transform.SetParent(WorldDataBehaviour.Transform, keepWorld: true);
    }

    /// <summary>Runs after the object's members were read from its file, or after the object was newly created.</summary>
    public virtual void PostLoad()
    {
    }

    /// <summary>Draws the object's shapes for one frame with <see cref="DebugDraw"/>. Top-level objects have none.</summary>
    public void DrawShapes()
    {
        if (Transform.Parent != WorldDataBehaviour.Transform)
            DrawOwnShapes();
    }

    /// <summary>Whether a property with this <see cref="SerializeCondition"/> belongs in the generated code.</summary>
    public virtual bool ShouldSerialize(object? condition) => condition is not false;

    /// <summary>Offers a loaded template to whichever viewer listens at the world data root.</summary>
    public void SetPreviewPrefab(ObjectTemplate? template)
    {
        if (template != null)
            WorldDataBehaviour.Instance?.ShowPreview(this, template);
    }

    /// <summary>Returns null while no content pack is open: the content is built from the world data, so editing must work without it.</summary>
    protected static ObjectTemplate? LoadTemplate(string? resourcePath) =>
        string.IsNullOrEmpty(resourcePath) || !ContentPack.IsOpen ? null : ContentPack.Load<ObjectTemplate>(resourcePath);

    protected override void Wake() => ID = Guid.NewGuid().ToString();

    /// <summary>Draws the shape of the preview type, and the direction of a plain marker. Nothing if the type is None or Custom.</summary>
    protected virtual void DrawOwnShapes()
    {
        if (PreviewType is EditorObjectPreviewType.None or EditorObjectPreviewType.Custom)
            return;
        if (GetType() == typeof(EditorObject))
            DebugDraw.DrawLine(Transform.Position, Transform.Position + Transform.Forward * LocalScale.Z, Color.White, showInGameView: true);
        var size = Vector3.Abs(LocalScale);
        var largestSide = MathF.Max(size.X, MathF.Max(size.Y, size.Z));
        switch (PreviewType)
        {
            case EditorObjectPreviewType.Sphere:
                DebugDraw.DrawSphere(Transform.Position, MarkerSize * largestSide, Color.White);
                break;
            case EditorObjectPreviewType.SphereScaled:
                DebugDraw.DrawSphere(Transform.Position, largestSide, Color.White, isWireframe: true);
                break;
            case EditorObjectPreviewType.Cube:
                DebugDraw.DrawCube(Transform.Position, MarkerSize * size, Transform.Rotation, Color.White);
                break;
            case EditorObjectPreviewType.CubeScaled:
                DebugDraw.DrawCube(Transform.Position, size, Transform.Rotation, Color.White, isWireframe: true);
                break;
        }
    }

    private void LoadPreview(string? resourcePath) => SetPreviewPrefab(LoadTemplate(resourcePath));
}
