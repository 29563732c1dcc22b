using System;
using System.Numerics;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>Finds the camera placement for a dialogue with an NPC.</summary>
public sealed class NPCDialogueCamera(NPC npc)
{
    /// <summary>The world height of a computed camera.</summary>
    private const float CameraHeightMetres = 2;

    private const float LookHeightMetres = 0.5f;
    private const float BeforeNpcMetres = 0.5f;

    /// <summary>The radius of the sphere that the camera frames.</summary>
    private const float FramedRadiusMetres = 0.75f;

    private const float WhiskerDegrees = 5;
    private const int Sides = 4;

    private static readonly float[] PreferredOrientations = [45, 30, 15];

    /// <summary>Returns an angle in degrees, where 0 is the direction from which both speakers are seen from the side.</summary>
    /// <remarks>Each orientation is tried in all four quadrants.</remarks>
    public static float GetAngleForAttempt(int attempt)
    {
        var orientation = PreferredOrientations[attempt / Sides];
        return (attempt % Sides) switch
        {
            0 => -orientation,
            1 => orientation + 180,
            2 => orientation,
            _ => 180 - orientation,
        };
    }

    /// <summary>Returns the camera of the NPC's hotspot, or a computed placement if <see cref="Actor.UseDynamicDialogueCamera"/> is set.</summary>
    /// <returns>Of the computed placements, the first with a free view, or the last one if none has. Null for a hotspot without a camera.</returns>
    public RuntimeObjectCamera? GetDialogueCamera()
    {
        if (!npc.Actor.UseDynamicDialogueCamera)
            return npc.Location.Camera;
        var record = CopyOfGameCamera();
        var between = npc.Actor.Position - GameWorldRuntime.Player.Position;
        var direction = between.SetY(0) == Vector3.Zero ? -npc.Actor.Direction : Vector3.Normalize(between);
        var centre = npc.Actor.Position - direction * BeforeNpcMetres + Vector3.UnitY * LookHeightMetres;
        var distance = FramedRadiusMetres / MathF.Sin(float.DegreesToRadians(record.Fov) / 2);
        var side = Vector3.Normalize(Vector3.Cross(direction, Vector3.UnitY));
        for (var attempt = 0; attempt < PreferredOrientations.Length * Sides; attempt++)
        {
            // Intended: each attempt turns about the up axis of the previous placement.
            var axis = Vector3.Transform(Vector3.UnitY, record.Rotation);
            record.Position = (centre + Turn(side, axis, GetAngleForAttempt(attempt)) * distance).SetY(CameraHeightMetres);
            var forward = Vector3.Normalize(centre - record.Position);
            record.Rotation = Rotations.Looking(forward, Vector3.UnitY);
            if (!CheckForObstructions(record.Position, forward, distance + FramedRadiusMetres))
                break;
        }

        return record;
    }

    /// <summary>Whether anything except the two speakers blocks the view or is close beside it.</summary>
    public bool CheckForObstructions(Vector3 cameraPosition, Vector3 conversationDir, float distance)
    {
        var mask = ~(Layers.Player.ToMask() | Layers.NPC.ToMask());
        foreach (var angle in (ReadOnlySpan<float>)[0, WhiskerDegrees, -WhiskerDegrees])
        {
            // Cast towards the camera, which may itself be inside a collider.
            var end = cameraPosition + Turn(conversationDir, Vector3.UnitY, angle) * distance;
            var toCamera = cameraPosition - end;
            if (Physics.RayCastAll(new Ray(end, toCamera), toCamera.Length(), mask).Exists(hit => !IsSpeaker(hit.Collider.SceneObject)))
                return true;
        }

        return false;
    }

    private static RuntimeObjectCamera CopyOfGameCamera()
    {
        var view = GameCamera.VirtualCameraRender;
        return new RuntimeObjectCamera
        {
            Position = view.Transform.Position,
            Rotation = view.Transform.Rotation,
            LocalScale = view.Transform.LocalScale,
            Fov = view.FieldOfView,
            Mode = CameraMode.Fixed,
            ClippingPlanes = new Vector2(view.NearPlane, view.FarPlane),
        };
    }

    private static Vector3 Turn(Vector3 direction, Vector3 axis, float degrees) =>
        Vector3.Normalize(Vector3.Transform(direction, Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(degrees))));

    private bool IsSpeaker(SceneObject sceneObject) => sceneObject == npc.Actor.SceneObject || sceneObject == GameWorldRuntime.Player.SceneObject;
}
