using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.InfoSlidingPanel;
using Tech.Engine;
using Prefabs = Client.Assets.Screens.TeacherPlatform.Common_.Prefabs;

namespace Client.TeacherPlatform.Utility;

/// <summary>A minimal example of a sliding panel, which counts how often its button is pressed. Not used at present, but its template is loaded.</summary>
public sealed class InfoSlidingPanel(Scope scope) : SlidingPanel(scope)
{
    private InfoSlidingPanelLayout _layout = null!;
    private int _counter;

    public override object PrefabKey => Prefabs.InfoSlidingPanel;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new InfoSlidingPanelLayout(SceneObject);
        _layout.MiscButton.OnClick += () => SetCounter(_counter + 1);
        _layout.CloseButton.OnClick += () => Hide();
    }

    protected override void PreShow() => SetCounter(0);

    private void SetCounter(int counter)
    {
        _counter = counter;
        _layout.Text.Text = $"Counter is currently at {counter}";
    }
}
