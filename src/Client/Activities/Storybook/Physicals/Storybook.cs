using System.Collections;
using Client.Animations.Activities.Common.Content.Props.Internals.StorybookController;
using Client.Assets.Activities.Common.Content;
using Client.Layouts.Activities.Common.Content.Props.Storybook;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Storybook.sfx.Activities.Storybook;

namespace Client.Activities.Storybook.Physicals;

/// <summary>The 3D book over which the pages are drawn on the canvas. It closes after the reading, and in the world it also opens before it.</summary>
public sealed class Storybook : Physical
{
    private const string RightPagePath = "storybook_anim/mesh_group/rightpage_mesh";

    private StorybookLayout _layout = null!;
    private FMODEvent? _multiPageFlipSound;

    public Storybook(Scope scope) : base(scope)
    {
    }

    /// <summary>Wraps a book that is already in the scene.</summary>
    /// <param name="sceneObject">The book.</param>
    /// <param name="scope">The owner of the physical.</param>
    /// <param name="keepObject">Whether the book outlives the scope.</param>
    public Storybook(SceneObject sceneObject, Scope scope, bool keepObject) : base(sceneObject, scope, keepObject) =>
        _layout = new StorybookLayout(sceneObject);

    public override object PrefabKey => Props.Storybook;

    private SkinnedMeshRenderer RightPage => SceneObject.Require(RightPagePath).Get<SkinnedMeshRenderer>()!;

    /// <summary>A routine that opens the book.</summary>
    /// <param name="duration">In seconds.</param>
    public IEnumerator OpenBook(float duration)
    {
        _multiPageFlipSound?.Play();
        Play(StorybookControllerAnimations.Open);
        yield return Scope.NewTimerf(duration);
    }

    /// <summary>A routine that closes the book.</summary>
    /// <param name="duration">In seconds.</param>
    /// <param name="owner">The owner of the wait.</param>
    public IEnumerator CloseBook(float duration, Transient owner)
    {
        _multiPageFlipSound?.Play();
        _layout.StorybookAnimator.Enabled = true;
        SetTitlePageEnabled(false);
        Play(StorybookControllerAnimations.Close);
        yield return owner.NewTimerf(duration);
    }

    /// <summary>Shows the book open, without playing an animation.</summary>
    public void ShowOpened()
    {
        SetActive(true);
        Play(StorybookControllerAnimations.Opened);
    }

    /// <summary>Ends the sound and removes the pictures, which do not outlive the activity.</summary>
    public void CleanUp()
    {
        _multiPageFlipSound?.Delete();
        SetPages(null, null);
        SetMaterial(null);
    }

    public void SetTitlePageEnabled(bool enable) => _layout.TitlepageMeshSkinnedMeshRenderer.SceneObject.Active = enable;

    /// <summary>Sets the picture of the title page, and gives it the unlit shader; null removes it.</summary>
    public void SetMaterial(Material? material) => SetMaterial(_layout.TitlepageMeshSkinnedMeshRenderer, material);

    /// <summary>Not used at present.</summary>
    public void SetMaterial(Material? title, Material? left) => SetMaterial(title);

    /// <summary>Sets the pictures of the two pages that are visible while the book opens and closes; null hides a page.</summary>
    /// <param name="left">The picture of the page that moves with the front cover.</param>
    /// <param name="right">The picture of the page below the title page.</param>
    public void SetPages(Material? left, Material? right)
    {
        SetPicture(_layout.EndpageMeshSkinnedMeshRenderer, left);
        SetPicture(RightPage, right);
    }

    protected override IEnumerator LoadInternal()
    {
        yield return base.LoadInternal();

        // The scope loads a book again if it was instantiated before the other physicals were loaded.
        _multiPageFlipSound ??= new FMODEvent(Sounds.book_page_flip, Scope, fadeOutOnStop: true);
        yield return _multiPageFlipSound.Loading;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new StorybookLayout(SceneObject);
    }

    private static void SetMaterial(SkinnedMeshRenderer page, Material? material)
    {
        material?.Shader = ShaderManager.Get(Assets.Shaders.Unlit);
        page.SharedMaterials.Clear();
        page.SharedMaterials.Add(material);
    }

    private static void SetPicture(SkinnedMeshRenderer page, Material? picture)
    {
        SetMaterial(page, picture);
        page.SceneObject.Active = picture != null;
    }

    private void Play(Animation state) => AnimationUtility.Play(_layout.StorybookAnimator, state);
}
