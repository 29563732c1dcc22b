using System.Collections;
using Client.Character;
using Client.Layouts.World.Physicals.Actors.Kid;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;

namespace Client.Physicals;

/// <summary>Applies an outfit to a student model that belongs to an authored scene and not to an <see cref="Actor"/>.</summary>
public sealed class StudentOutfitHandler
{
    /// <param name="layer">The layer of the hat.</param>
    public StudentOutfitHandler(Scope scope, SceneObject sceneObject, StudentData data, Layers layer)
    {
        StudentLayout = new KidLayout(sceneObject);
        StudentPhysical = new PhysicalGeneric(scope, sceneObject, preserve: true);
        Loading = scope.NewCoroutine(() => Dress(scope, data, layer));
    }

    public KidLayout StudentLayout { get; }

    public PhysicalGeneric StudentPhysical { get; }

    /// <summary>A transient that ends when the outfit has been applied.</summary>
    public Transient Loading { get; }

    public static StudentOutfitHandler Create(Scope scope, StudentOutfitSpecifier specifier, Layers layer) =>
        new(scope, specifier.SceneObject, StudentData.LoadFromTextAsset(Rand.RandomItem(specifier.StudentOutfitJsons)), layer);

    /// <summary>Applies one of the outfits that the model's <see cref="StudentOutfitSpecifier"/> lists, or a random one.</summary>
    public static StudentOutfitHandler Create(Scope scope, SceneObject sceneObject, Layers layer)
    {
        if (sceneObject.Get<StudentOutfitSpecifier>() is { StudentOutfitJsons.Count: > 0 } specifier)
            return Create(scope, specifier, layer);
        var data = new StudentData { Gender = Rand.RandomEnumVal<Gender>() };
        data.RandomizeEverything();
        return new StudentOutfitHandler(scope, sceneObject, data, layer);
    }

    private IEnumerator Dress(Scope scope, StudentData data, Layers layer)
    {
        var hat = data.Hat == null ? null : new StudentHat(scope, data.Hat);
        yield return scope.NewBarrier(StudentCustomizer.Initialize(scope), data.Load(scope), hat?.Load());
        data.StudentCustomizer = new StudentCustomizer(StudentLayout, data, ActorNames.Student, scope);
        if (hat != null)
            data.StudentCustomizer.SetHat(hat, () => hat.SceneObject.SetLayerRecursively((int)layer));
        data.Apply();
        Student.CreateCombiner(StudentPhysical, StudentLayout).Enable();
    }
}
