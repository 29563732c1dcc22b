using System;
using System.Numerics;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>Finds the place from which a talk with an animal is filmed.</summary>
public sealed class NPCDialogueCamera(NPC npc)
{
    private const float Height = 2;
    private const float LookHeight = 0.5f;

    /// <summary>What shows beside the two; enough to keep them above the box in which the animal talks.</summary>
    private const float Margin = 0.65f;
    private const float WhiskerAngle = 25;
    private const int Sides = 4;

    private static readonly float[] PreferredOrientations = [45, 30, 15];

    /// <summary>Degrees from the side of the two: each orientation is tried from all four quarters.</summary>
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

    /// <summary>The camera of the animal's spot, or for one that moves about the first with a free view.</summary>
    public RuntimeObjectCamera? GetDialogueCamera()
    {
        if (!npc.Actor.UseDynamicDialogueCamera)
            return npc.Location.Camera;
        var view = GameCamera.VirtualCameraRender;
        var record = new RuntimeObjectCamera
        {
            Fov = view.FieldOfView,
            Mode = CameraMode.Fixed,
            ClippingPlanes = new Vector2(view.NearPlane, view.FarPlane),
        };
        var between = npc.Actor.Position - GameWorldRuntime.Player.Position;
        var direction = between.SetY(0) == Vector3.Zero ? -npc.Actor.Direction : Vector3.Normalize(between);
        var centre = npc.Actor.Position - between / 2 + Vector3.UnitY * LookHeight;
        var distance = (between.Length() / 2 + Margin) / MathF.Sin(float.DegreesToRadians(record.Fov) / 2);
        var side = Vector3.Normalize(Vector3.Cross(direction, Vector3.UnitY));
        for (var attempt = 0; attempt < PreferredOrientations.Length * Sides; attempt++)
        {
            record.Position = (centre + Turn(side, GetAngleForAttempt(attempt)) * distance).SetY(npc.Actor.Position.Y + Height);
            var forward = Vector3.Normalize(centre - record.Position);
            record.Rotation = Rotations.Looking(forward, Vector3.UnitY);
            if (!CheckForObstructions(record.Position, forward, Vector3.Distance(centre, record.Position)))
                break;
        }

        return record;
    }

    /// <summary>Whether anything but the two who talk stands in the view, or close beside it.</summary>
    public bool CheckForObstructions(Vector3 cameraPosition, Vector3 conversationDir, float distance)
    {
        var mask = ~(Layers.Player.ToMask() | Layers.NPC.ToMask());
        foreach (var angle in (ReadOnlySpan<float>)[0, WhiskerAngle, -WhiskerAngle])
        {
            // Towards the camera, which may itself be inside something.
            var way = Turn(conversationDir, angle);
            var hits = Physics.RayCastAll(new Ray(cameraPosition + way * distance, -way), distance, mask);
            if (hits.Exists(static hit => !hit.Collider.IsTrigger && Scope.GetPhysical(hit.Collider) is not Actor))
                return true;
        }

        return false;
    }

    private static Vector3 Turn(Vector3 direction, float degrees) => Vector3.Transform(direction, Rotations.FromEuler(0, degrees, 0));
}
