/*
 * Represents a hat whose prefab is chosen by the key passed in, and builds a second object that
 * draws the hat's mesh with the outline material. LoadInternal must have finished before
 * InitialiseHighlight, which uses the material it stores.
 */
using System.Collections;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>A hat that a student wears.</summary>
public sealed class StudentHat(Scope scope, object prefabKey) : Physical(scope)
{
    private Material? _material;
    private SceneObject? _outlineObject;

    public object CustomPrefabKey { get; } = prefabKey;

    public override object PrefabKey => CustomPrefabKey;

    /// <summary>Creates the hat's part of the player's outline.</summary>
    public void InitialiseHighlight()
    {
        // Repeated calls replace the outline instead of piling up copies. Only the first renderer
        // found is outlined.
        _outlineObject?.Destroy();
        if (SceneObject.GetBelow<MeshRenderer>() is not [var hat, ..])
            return;
        _outlineObject = new SceneObject("Hat_Highlight");
        _outlineObject.Transform.ResetLocalTransform(hat.Transform);
        var outline = _outlineObject.Add<MeshRenderer>();
        outline.SharedMesh = hat.SharedMesh;
        outline.SharedMaterial = _material;
        outline.CastsShadow = false;
    }

    /// <summary>
    /// Does nothing before an outline has been created.
    /// </summary>
    public void SetOutlineActive(bool active) => _outlineObject?.Active = active;

    protected override IEnumerator LoadInternal()
    {
        var material = LoadAsync<Material>(Assets.Common.Materials.OutlineMat);
        yield return material;
        _material = material.Value;
    }
}
