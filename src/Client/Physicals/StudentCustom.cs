using System;
using System.Collections;
using System.Collections.Generic;
using Client.Assets;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Controllers = Client.Assets.World.Physicals.Actors_.Player;

namespace Client.Physicals;

/// <summary>A student whose appearance, animation and props are defined by an asset.</summary>
public class StudentCustom(Scope scope, StudentCustomSO asset) : StudentBot(scope)
{
    private StudentHat? _hat;
    private List<Physical> _props = [];
    private AnimatorAsset? _runtimeAnimatorController;

    public StudentCustomSO StudentCustomSO { get; } = asset;

    private Animation? FirstAnimation => StudentCustomSO.AnimationName is "" or "None" ? null : new Animation(StudentCustomSO.AnimationName);

    /// <summary>Sets the appearance that the asset defines.</summary>
    public IEnumerator PrepareOutfit()
    {
        switch (StudentCustomSO.Select)
        {
            case StudentCustomSO.SelectMode.Default:
                Data.DefaultLooks();
                Data.DefaultOutfits();
                yield return Data.Load(Scope);
                break;
            case StudentCustomSO.SelectMode.Random:
                Data.RandomizeEverything();
                yield return Data.Load(Scope);
                break;
            case StudentCustomSO.SelectMode.JsonFile:
                Data.CopyAndApply(StudentData.LoadFromTextAsset(Rand.RandomItem(StudentCustomSO.StudentOutfitJsons)));
                break;
            case StudentCustomSO.SelectMode.AssetMapper:
                if (!EnumUtil.TryParse<CustomOutfits>(StudentCustomSO.CustomOutfitName, out var key))
                    throw new InvalidOperationException($"Custom outfit data of {StudentCustomSO.CustomOutfitName} doesn't exist!");
                var look = StudentData.LoadFromDisk_Engine(key, Scope);
                yield return look;
                Data.CopyAndApply(look.Value);
                break;
        }
    }

    /// <summary>Loads the hat, if there is one.</summary>
    public IEnumerator PrepareHat()
    {
        if (Data.Hat == null)
            yield break;
        _hat = new StudentHat(Scope, Data.Hat);
        yield return _hat.Load();
    }

    public IEnumerator LoadRuntimeAnimatorController()
    {
        var controller = LoadAsync<AnimatorAsset>(Enum.Parse<Controllers>(StudentCustomSO.AnimatorController));
        yield return controller;
        _runtimeAnimatorController = controller.Value;
    }

    /// <summary>Puts on the hat that was loaded with the student.</summary>
    public void ApplyHat()
    {
        // The loaded hat belongs to the master; clones load hats of their own.
        if (_hat != null && !IsClone)
            Customizer.SetHat(_hat);
    }

    /// <summary>Attaches a copy of each prop to its bone.</summary>
    public void InstantiateProps()
    {
        // Otherwise all clones would share the list of their master.
        _props = [];
        for (var i = 0; i < StudentCustomSO.Props.Count && i < StudentCustomSO.PropBones.Count; i++)
            _props.Add(Attach(StudentCustomSO.Props[i], StudentCustomSO.PropBones[i]));
    }

    /// <summary>Makes the props play the states that match the student's animation.</summary>
    /// <param name="crossfade">The duration of the crossfade in seconds.</param>
    public void PlayPropSyncAnimation(float crossfade)
    {
        for (var i = 0; i < StudentCustomSO.PropSyncAnims.Count && i < _props.Count; i++)
        {
            if (_props[i].SceneObject.Get<Animator>() is { } animator)
                animator.Enter(new Animation(StudentCustomSO.PropSyncAnims[i]), layer: 0, startTime: null, crossfade);
        }
    }

    /// <summary>Plays the animation that the asset defines, and the matching states of the props.</summary>
    /// <param name="crossfade">The duration of the crossfade in seconds.</param>
    public void PlayAnimation(float crossfade)
    {
        if (FirstAnimation is not { } animation)
            return;
        PlayPropSyncAnimation(crossfade);
        ActorController.PlayAnimation(animation, crossfadeDuration: crossfade);
    }

    /// <summary>Like <see cref="PlayAnimation"/>, but returns a transient that ends with the animation. Not used at present.</summary>
    /// <param name="crossfade">The duration of the crossfade in seconds.</param>
    public Transient NewAnimation(float crossfade)
    {
        if (FirstAnimation is not { } animation)
            return DeletedTransient();
        PlayPropSyncAnimation(crossfade);
        return ActorController.NewAnimation(animation, crossfade);
    }

    protected override IEnumerator LoadInternal()
    {
        yield return PrepareOutfit();
        yield return PrepareHat();
        yield return LoadRuntimeAnimatorController();
        yield return base.LoadInternal();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        if (ActorController.Animator.Controller != _runtimeAnimatorController)
            ActorController.Animator.Controller = _runtimeAnimatorController;
        ApplyHat();
        ApplyOutfits();
        InstantiateProps();
        if (!StudentCustomSO.BeginWithDefaultAnimation)
            PlayAnimation(0);
    }

    private PhysicalGeneric Attach(ObjectTemplate template, string bone)
    {
        var prop = SetDependant(new PhysicalGeneric(Scope, template.Instantiate(), preserve: false));
        prop.SetParent(SceneObject.Find(bone) ?? throw new KeyNotFoundException($"A child has no bone \"{bone}\"."), worldPositionStays: false);
        return prop;
    }
}
