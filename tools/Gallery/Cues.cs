/*
 * Prepares scene, frame hooks and asset mappings, then starts the sound and leaves the rest to a
 * scope. Playground creates one Child as a master, and once it has loaded, clones that master for
 * each entry of the table and plays the entry's animation.
 */
using System.Numerics;
using Client;
using Client.EntrySequence;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;

namespace Gallery;

/// <summary>Children whose animations have sounds, particle effects and changing faces.</summary>
public sealed class Cues : GalleryScene
{
    private static readonly (string State, float X, float Yaw)[] Children =
        [("Build", -1.65f, 170), ("Type", -0.55f, 180), ("Cheer1", 0.55f, 180), ("Ufo", 1.65f, 190)];

    public override float ShotAfter => 4;

    public override void Build()
    {
        Picture.LookAtCamera(new Vector3(0, 1.9f, -10), new Vector3(0, 0.75f, -4.5f), 36);
        ContentPack.Load<ObjectTemplate>("World/Scenery/Plaza")!.Instantiate();
        SetupApplicationSequence.HookIntoFrames();
        Scope.SetMainEngineSceneName(Scenes.Active.Name);
        AssetMappings.Initialize();
        var sound = new Coroutine(StartSound);
        // Waits for the sound coroutine to end, so that the listener and the animations with
        // sounds come after its start.
        sound.Deleted += static _ => new Playground();
    }

    private sealed class Playground() : Scope(keepScreenActive: false)
    {
        /// <summary>
        /// This instance serves only as the master that PostLoad looks up and clones.
        /// </summary>
        protected override void CreatePhysicals() => _ = new Child(this);

        protected override void PostLoad()
        {
            // Sits on the main camera, so sounds are heard from the viewpoint.
            _ = new FMODListener(Camera.Main!.SceneObject, this);
            foreach (var (state, x, yaw) in Children)
            {
                var child = FindMaster<Child>()!.Clone(new Vector3(x, 0.04f, -5), Rotations.FromEuler(0, yaw, 0));
                child.SceneObject.Get<Animator>()!.Play(state);
            }
        }
    }

    private sealed class Child(Scope scope) : PhysicalAnimationEvent(scope)
    {
        public override object PrefabKey => Client.Assets.World.Physicals.Actors.Kid;
    }
}
