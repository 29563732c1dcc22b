/*
 * Shows one word of the report in a large or small prefab, chosen by isSmallVersion.
 * PostInstantiate binds the text and the icon group, so it must have run before Initialize is
 * called or IconsGroup is read. The report screen keeps one master of each size, clones it for
 * each word and puts the skill icons under IconsGroup.
 */
using Client.Layouts.Screens.MiniReport.MiniReportVocabContent;
using Client.Layouts.Screens.MiniReport.MiniReportVocabSmallContent;
using GameEngine;
using Tech.Engine;
using Keys = Client.Assets.Screens.MiniReport;

namespace Client.Screens.MiniReport;

/// <summary>A word in the report, with icons of the skills that the child has practised or should practise.</summary>
public sealed class MiniReportVocabContent(bool isSmallVersion, Scope scope) : Physical(scope)
{
    private TeacherDashboardText _text = null!;

    public override object PrefabKey => isSmallVersion ? Keys.MiniReportVocabSmallContent : Keys.MiniReportVocabContent;

    public override bool CanvasObject => true;

    public string Word { get; private set; } = "";

    /// <summary>The parent of the skill icons.</summary>
    public SceneObject IconsGroup { get; private set; } = null!;

    public string GetSceneObjectSuffix() => isSmallVersion ? "_SmallVocabContent" : "_VocabContent";

    public void Initialize(string word)
    {
        // For the word "cat", the object is named cat_VocabContent, or cat_SmallVocabContent in
        // the small version.
        SceneObjectName = word + GetSceneObjectSuffix();
        Word = word;
        _text.Text = word;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        // Each prefab has its own layout type, so both branches fill the same two members and the
        // rest of the class needs no further distinction.
        if (isSmallVersion)
        {
            var small = new MiniReportVocabSmallContentLayout(SceneObject);
            _text = small.MiniReportVocabText;
            IconsGroup = small.IconsGroup;
            return;
        }

        var layout = new MiniReportVocabContentLayout(SceneObject);
        _text = layout.VocabText;
        IconsGroup = layout.IconsGroup;
    }
}
