using System;
using System.Collections;
using System.Numerics;
using Client.Assets.Screens.ParentDashboard_;
using Client.Layouts.Screens.ParentDashboard.LearningProgression.LearningElementType;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.ParentDashboard;

/// <summary>A tab above a list in the parents' dashboard.</summary>
public sealed class LearningElementTypeCard<T>(Scope scope) : Physical(scope) where T : struct, Enum
{
    /// <summary>The margin above the text of a tab that is not selected. The picture of such a tab is lower by the same amount.</summary>
    private const float IdleTopMargin = 15;

    private LearningElementTypeLayout _layout = null!;
    private T _value;

    public event Action<T>? LearningElementTypeClicked;

    public override object PrefabKey => LearningProgression.LearningElementType;

    public void SetLearningElementType(T value, bool isSelected, string? displayText)
    {
        _value = value;
        _layout.LearningElementTypeText.Text = displayText ?? value.ToString();
        if (isSelected)
            SetButtonPressed();
        else
            Reset();
    }

    public void SetButtonPressed() => Show(Redesign.LabelActivied, nameof(TeacherPlatformStyles.LearningProgressCategoryTabsSelected), topMargin: 0);

    /// <summary>Shows the tab as not selected.</summary>
    public void Reset() => Show(Redesign.LabelNormal, nameof(TeacherPlatformStyles.LearningProgressCategoryTabsUnSelected), IdleTopMargin);

    protected override IEnumerator LoadInternal()
    {
        yield return new Barrier(LoadAsync<Sprite>(Redesign.LabelNormal), LoadAsync<Sprite>(Redesign.LabelActivied));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LearningElementTypeLayout(SceneObject);
        _layout.LearningElementTypeButton.Clicked += () =>
        {
            LearningElementTypeClicked?.Invoke(_value);
            // Only now, because the library page resets all tabs in the event.
            SetButtonPressed();
        };
    }

    private void Show(Redesign background, string style, float topMargin)
    {
        _layout.LearningElementTypeButtonImage.Sprite = Scope.Assets.Get<Sprite>(background);
        _layout.LearningElementTypeText.SetStyle(style);
        _layout.LearningElementTypeText.Margin = new Vector4(0, topMargin, 0, 0);
    }
}
