using System.Collections;
using Client.Layouts.Activities.Storybook.Misc.StorybookHud;
using GameEngine;
using Tech.Engine;
using Misc = Client.Assets.Activities.Storybook.Misc;

namespace Client.Activities.Storybook.Physicals;

/// <summary>The table on which the book lies.</summary>
public sealed class StorybookHud(Scope scope) : Physical(scope)
{
    private Texture? _background;

    public override object PrefabKey => Misc.StorybookHud;

    public override bool CanvasObject => true;

    protected override IEnumerator LoadInternal()
    {
        yield return Asset.LoadAsync<Texture>(Misc.StorybookBackgroud, Scope, picture => _background = picture);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        new StorybookHudLayout(SceneObject).TeacherPlatformBackground.Texture = _background;
    }
}
