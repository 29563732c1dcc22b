using Client.Layouts.Screens.MiniReport.MiniReportVocabContent;
using GameEngine;
using Tech.Engine;
using Keys = Client.Assets.Screens.MiniReport;

namespace Client.Screens.MiniReport;

/// <summary>One word of the report, with room for the pictures of skills. Both sizes have the same parts.</summary>
public sealed class MiniReportVocabContent(bool isSmallVersion, Scope scope) : Physical(scope)
{
    private MiniReportVocabContentLayout _layout = null!;

    public override object PrefabKey => isSmallVersion ? Keys.MiniReportVocabSmallContent : Keys.MiniReportVocabContent;

    public override bool CanvasObject => true;

    public string Word { get; private set; } = "";

    public SceneObject IconsGroup => _layout.IconsGroup;

    public string GetSceneObjectSuffix() => isSmallVersion ? "_SmallVocabContent" : "_VocabContent";

    public void Initialize(string word)
    {
        SceneObjectName = word + GetSceneObjectSuffix();
        _layout.VocabText.Text = Word = word;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new MiniReportVocabContentLayout(SceneObject);
    }
}
