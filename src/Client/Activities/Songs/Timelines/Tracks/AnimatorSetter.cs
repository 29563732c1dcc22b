using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>Sets a parameter on the animator of the verse's item when a timeline switches <see cref="TriggerParameter"/> on.</summary>
public sealed class AnimatorSetter : ScriptComponent
{
    private Animator? _animator;
    private bool _hasFired;

    /// <summary>The kinds of animator parameters.</summary>
    public enum ParamType
    {
        Float,
        Int,
        Bool,
        Trigger,
    }

    /// <summary>The index of the item's object that has the animator.</summary>
    public int DynamicItemIndex { get; set; }

    public ParamType ParameterType { get; set; }

    public string ParameterName { get; set; } = "";

    /// <summary>Whether the parameter is set only in the first frame in which the switch is on.</summary>
    public bool FireEventOneTime { get; set; } = true;

    public float FloatToSet { get; set; }

    public int IntToSet { get; set; }

    public bool BoolToSet { get; set; }

    /// <summary>The switch that the timeline animates.</summary>
    public bool TriggerParameter { get; set; }

    public void UpdateAnimatorBinding(int verseNumber)
    {
        var instances = SongPlayer.GetDynamicObjectsForCurrentVerse();
        if (DynamicItemIndex < instances.Count)
            _animator = instances[DynamicItemIndex].Get<Animator>();
    }

    protected override void Wake() => SongPlayer.OnNewVerse += UpdateAnimatorBinding;

    protected override void Removed() => SongPlayer.OnNewVerse -= UpdateAnimatorBinding;

    protected override void EachFrame()
    {
        if (!_animator.Exists())
            return;
        if (TriggerParameter && !(FireEventOneTime && _hasFired))
            SetParameter(_animator);
        _hasFired = TriggerParameter;
    }

    private void SetParameter(Animator animator)
    {
        switch (ParameterType)
        {
            case ParamType.Float:
                animator.SetFloat(ParameterName, FloatToSet);
                break;
            case ParamType.Int:
                animator.SetInt(ParameterName, IntToSet);
                break;
            case ParamType.Bool:
                animator.SetBool(ParameterName, BoolToSet);
                break;
            case ParamType.Trigger:
                animator.SetTrigger(ParameterName);
                break;
        }
    }
}
