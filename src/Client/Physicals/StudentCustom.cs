using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Assets;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Controllers = Client.Assets.World.Physicals.Actors_.Player;

namespace Client.Physicals;

/// <summary>A child whose look, moves and props a data asset describes.</summary>
public class StudentCustom(Scope scope, StudentCustomSO asset) : StudentBot(scope)
{
    private StudentHat? _hat;
    private List<Physical> _props = [];
    private AnimatorAsset? _runtimeAnimatorController;

    public StudentCustomSO StudentCustomSO { get; } = asset;

    private Animation? FirstAnimation => StudentCustomSO.AnimationName is "" or "None" ? null : new Animation(StudentCustomSO.AnimationName);

    /// <summary>Plays the state that the asset names, with the props in step.</summary>
    public void PlayAnimation(float crossfade) => NewAnimation(crossfade).Delete();

    /// <returns>What ends with that state.</returns>
    public Transient NewAnimation(float crossfade)
    {
        if (FirstAnimation is not { } animation)
            return DeletedTransient();
        foreach (var (prop, state) in _props.Zip(StudentCustomSO.PropSyncAnims))
        {
            if (prop.SceneObject.Get<Animator>() is { } animator)
                AnimationUtility.Play(animator, new Animation(state), 0, crossfade);
        }

        return ActorController.NewAnimation(animation, crossfade);
    }

    protected override IEnumerator LoadInternal()
    {
        yield return PrepareOutfit();
        if (Data.Hat != null)
            yield return (_hat = new StudentHat(Scope, Data.Hat)).Load();
        var controller = LoadAsync<AnimatorAsset>(Enum.Parse<Controllers>(StudentCustomSO.AnimatorController));
        yield return controller;
        _runtimeAnimatorController = controller.Value;
        yield return base.LoadInternal();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        if (ActorController.Animator.Controller != _runtimeAnimatorController)
            ActorController.Animator.Controller = _runtimeAnimatorController;
        // Clones load hats of their own.
        if (_hat != null && !IsClone)
            Customizer.SetHat(_hat);
        ApplyOutfits();
        _props = [.. StudentCustomSO.Props.Zip(StudentCustomSO.PropBones, Attach)];
        if (!StudentCustomSO.BeginWithDefaultAnimation)
            PlayAnimation(0);
    }

    private IEnumerator PrepareOutfit()
    {
        switch (StudentCustomSO.Select)
        {
            case StudentCustomSO.SelectMode.Default:
                Data.DefaultLooks();
                Data.DefaultOutfits();
                break;
            case StudentCustomSO.SelectMode.Random:
                Data.RandomizeEverything();
                break;
            case StudentCustomSO.SelectMode.JsonFile:
                Data.CopyAndApply(StudentData.LoadFromTextAsset(Rand.RandomItem(StudentCustomSO.StudentOutfitJsons)));
                break;
            case StudentCustomSO.SelectMode.AssetMapper:
                if (!Enum.TryParse<CustomOutfits>(StudentCustomSO.CustomOutfitName, ignoreCase: true, out var key))
                    throw new InvalidOperationException($"Custom outfit data of {StudentCustomSO.CustomOutfitName} doesn't exist!");
                var look = StudentData.LoadFromDisk_Engine(key, Scope);
                yield return look;
                Data.CopyAndApply(look.Value);
                break;
        }
    }

    private Physical Attach(ObjectTemplate template, string bone)
    {
        var prop = SetDependant(new PhysicalGeneric(Scope, template.Instantiate(), preserve: false));
        prop.SetParent(SceneObject.Find(bone) ?? throw new KeyNotFoundException($"A child has no bone \"{bone}\"."), worldPositionStays: false);
        return prop;
    }
}
