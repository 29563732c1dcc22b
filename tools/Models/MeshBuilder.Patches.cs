using System.Linq;
using System.Numerics;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

// Patches, among them eyes and mouths that open and shut.
internal sealed partial class MeshBuilder
{
    public const string EyesJoint = "eyes";
    public const string MouthJoint = "mouth";

    /// <summary>The vertical scale of the eyes' joint in the pose "EyesShut". It is the same in all rigs that have this pose.</summary>
    private const float ShutEyeScale = -0.25f;

    /// <summary>The scale of the mouth's joint in the pose "MouthOpen". Some rigs move the joint instead.</summary>
    private const float OpenMouthScale = 12;

    /// <summary>The distance in metres from the centre of a patch beyond which a projected point has missed the parts below.</summary>
    private const float MaxPatchDistance = 100;

    private void AddPatch(Patch patch)
    {
        var first = AddProjected(patch, PatchMesh.Of(patch, _isFine));
        if (patch.Form is PatchForm.OpenMouth or PatchForm.Tongue)
            StoreSmall(first);
    }

    /// <summary>Shrinks the opening or the tongue of a mouth, from its first vertex to the last one of the mesh, so that the smile covers it.</summary>
    /// <remarks>
    /// Opening the mouth scales their joint, which lies on the face in the middle of the smile. Because the depth grows too, a half open mouth
    /// stays in front of a round face.
    /// </remarks>
    private void StoreSmall(int first)
    {
        var joint = _skin.RestOf(MouthJoint);
        for (var i = first; i < _positions.Count; i++)
            _positions[i] = joint + (_positions[i] - joint) / OpenMouthScale;
    }

    /// <summary>Adds the arc that replaces an eye while it is shut.</summary>
    /// <remarks>
    /// The arc is stored upside down, and so is culled as a back face. Shutting the eyes scales their joint by a negative factor, which turns
    /// the arc to the front and the open eye to the back.
    /// </remarks>
    private void AddClosedEye(Patch eye)
    {
        var first = AddProjected(eye, PatchMesh.ShutEye(eye, _isFine));
        var jointHeight = _skin.RestOf(EyesJoint).Y;
        for (var i = first; i < _positions.Count; i++)
        {
            _positions[i] = _positions[i] with { Y = jointHeight + (_positions[i].Y - jointHeight) / ShutEyeScale };
            if (eye.Colour == null)
                _uvs[i] = FacePainter.DarkOfEye;
        }
    }

    /// <summary>Projects a mesh onto the parts below a patch, and returns the index of its first vertex.</summary>
    private int AddProjected(Patch patch, PatchMesh mesh)
    {
        var first = _positions.Count;
        foreach (var point in mesh.Points)
            AddPatchVertex(patch, point);
        _triangles.AddRange(mesh.Corners.Select(corner => first + corner));
        return first;
    }

    /// <summary>Projects a point of a patch onto the parts below, and adds it as a vertex.</summary>
    /// <param name="point">The point on the patch, from -1 to 1 in both directions.</param>
    private void AddPatchVertex(Patch patch, Vector2 point)
    {
        const int MaxSteps = 60;
        const float CloseEnough = 0.0002f;

        // Shorter than the distance, which is only an approximation, so that no step ends below the surface.
        const float StepShare = 0.9f;
        var direction = Vector3.Transform(Vector3.UnitZ, patch.Rotation);
        var position = patch.Centre + Vector3.Transform(new Vector3(point * patch.HalfSize, 0), patch.Rotation);
        var nearest = patch.Below[0];
        for (var step = 0; step < MaxSteps; step++)
        {
            nearest = patch.Below.MinBy(part => part.Distance(position))!;
            var distance = nearest.Distance(position) - patch.Lift;
            if (distance < CloseEnough)
                break;
            position += direction * (distance * StepShare);
        }

        if (Vector3.Distance(position, patch.Centre) > MaxPatchDistance)
            throw new ContentException("the patch reaches beyond what it lies on", line: patch.Source.Line, place: patch.Source.Path);
        var normal = nearest.Normal(position);
        var uv = patch.Colour == null
            ? (point + Vector2.One) / 2
            : _model.Palette.UvOf(patch.Colour, _occlusion.LightAt(position, normal));
        // A patch without a joint of its own moves with the part below.
        var shapes = patch.Joint == null
            ? nearest.Shapes
            : [new Shape { Kind = ShapeKind.Ball, From = position, Size = Vector3.One, Joint = patch.Joint }];
        AddVertex(position, normal, uv, shapes);
    }
}
