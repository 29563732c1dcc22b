using System;
using Client.EditorWorldData;
using Client.Layouts.World.Physicals.Actors.KidSilhouette;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;
using Moves = Client.Animations.World.Physicals.Actors.KidSilhouette.KidSilhouetteController.KidSilhouetteControllerAnimations;

namespace Client.Activities.Firework.Physicals;

/// <summary>A child in the audience, with its own way to wait, cheer and groan.</summary>
public sealed class FireworkCrowd : Physical
{
    /// <summary>The cross-fade of the animations, as a fraction of the current state's length.</summary>
    public const float CrossfadeDuration = 0.05f;

    private static readonly Animation[] Idles = [Moves.Idle1, Moves.Idle2, Moves.Idle3, Moves.Idle4, Moves.Idle5, Moves.Idle6];
    private static readonly Animation[] Cheers = [Moves.Cheer1, Moves.Cheer2, Moves.Cheer3, Moves.Cheer4, Moves.Cheer5, Moves.Cheer6];
    private static readonly Animation[] Awws = [Moves.Aww1, Moves.Aww2, Moves.Aww3, Moves.Aww4, Moves.Aww5, Moves.Aww6];

    /// <summary>The colours of shirts and dresses, so that the children can be told apart.</summary>
    private static readonly Color[] ClothesColours = Array.ConvertAll(["#5CC8F5", "#FFC94D", "#FF8FB5", "#7FD968", "#FF9A5C", "#B79BF2"], Color.FromHex);

    private KidSilhouetteLayout _layout = null!;

    private FireworkCrowd(Scope scope) : base(scope)
    {
    }

    /// <summary>The index of this child's animation among those of each kind.</summary>
    public int BehaviorIndex { get; set => field = Math.Max(value, 0) % Idles.Length; }

    public Gender Gender
    {
        set
        {
            _layout.KidBoySilhouetteMesh.Active = value == Gender.Boy;
            _layout.KidGirlSilhouetteMesh.Active = value == Gender.Girl;
        }
    }

    public override object PrefabKey => Assets.World.Physicals.Actors.KidSilhouette;

    public static void Prepare(Scope scope) => _ = new FireworkCrowd(scope);

    public static FireworkCrowd Spawn(Scope scope, int behaviourNo, RuntimeObject record)
    {
        var kid = scope.CloneMaster<FireworkCrowd>(record);
        kid.Gender = Rand.NextBool(0.5f) ? Gender.Boy : Gender.Girl;
        kid.BehaviorIndex = behaviourNo;
        kid.ChooseLook(kid._layout.KidBoySilhouetteMesh);
        kid.ChooseLook(kid._layout.KidGirlSilhouetteMesh);
        kid.Play(Moves.Idle1);
        return kid;
    }

    /// <summary>Plays this child's own animation of the same kind.</summary>
    public void Play(Animation animation)
    {
        var kind = Array.Find([Cheers, Awws], list => Array.IndexOf(list, animation) >= 0) ?? Idles;
        AnimationUtility.Play(_layout.Animator, kind[BehaviorIndex], crossfadeDuration: CrossfadeDuration);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new KidSilhouetteLayout(SceneObject);
    }

    /// <summary>Shows the mesh itself or one of those below it, which have other hair and skin, and colours its clothes.</summary>
    private void ChooseLook(SceneObject mesh)
    {
        var others = mesh.Transform.Children;
        var choice = BehaviorIndex % (others.Length + 1);
        for (var i = 0; i < others.Length; i++)
            others[i].SceneObject.Active = choice == i + 1;
        mesh.Get<Renderer>()!.Enabled = choice == 0;
        var shown = choice == 0 ? mesh : others[choice - 1].SceneObject;
        shown.Get<Renderer>()!.Material!.SetColor("_ColorRecolor", ClothesColours[BehaviorIndex]);
    }
}
