/*
 * Builds the bedroom scene from generated area data, which supplies the pose and field of view of
 * the camera, the place and scale of the door, and the activity launchers. Only the waving child
 * has its place written here.
 */
using System.Linq;
using System.Numerics;
using Client.Areas.Generated;
using Client.EditorWorldData.RuntimeObjects;
using GameEngine;
using WrenfoldTools.Content;

namespace Gallery;

/// <summary>The player's bedroom through its main camera, with the cost of drawing it.</summary>
public sealed class Bedroom : GalleryScene
{
    public override void Build()
    {
        Scenes.LoadAsync("Bedroom");
        var cameraObject = new SceneObject("MainCamera") { Tag = "MainCamera" };
        var view = BedroomAreaData.Global.MainCamera;
        cameraObject.Transform.Position = view.Position;
        cameraObject.Transform.Rotation = view.Rotation;
        cameraObject.Add<Camera>().FieldOfView = view.Fov;
        cameraObject.Add<Meter>();
        var hinge = BedroomAreaData.Global.DoorwayToWorldObj;
        // Instantiate takes position and rotation but no scale, so the doorway's scale is set on
        // the new door's transform afterwards.
        ContentPack.Load<ObjectTemplate>("Common/Doors/GenericDoor")!.Instantiate(hinge.Position, hinge.Rotation).Transform.LocalScale = hinge.Transform.Scale;
        var kid = ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Kid")!.Instantiate(new Vector3(0.3f, 0.04f, 0.5f), Rotations.FromEuler(0, 190, 0));
        kid.Get<Animator>()!.Play("Wave_1");
        // The cast throws on an object of another type, so this list may hold launchers only.
        foreach (var launcher in BedroomAreaData.Global.ActivityLaunchers.Objects!.Cast<RuntimeObjectActivityLauncher>())
        {
            // A launcher names its object by asset key, which KeyTable must turn into a content
            // path first.
            var template = ContentPack.Load<ObjectTemplate>(KeyTable.PathOf(launcher.RepresentativeObjectAssetKey!))!;
            template.Instantiate(launcher.Position, launcher.Rotation);
        }
    }
}
