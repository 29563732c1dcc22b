using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Monster.Physicals;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;
using Sfx = Client.FMOD.Banks.Monster.sfx.Activities.Monster;

namespace Client.Activities.Monster.Inputs;

/// <summary>The row on the sign in which the blanks of a spelled word turn into letters.</summary>
public sealed class PhonicsHeader(MonsterActivity activity, UiRect contentParent, UiImage contentBackground) : ActivityBeat(activity)
{
    private readonly List<PhonicsSlot> _slots = [];
    private Question? _question;

    /// <summary>The pulse of the letter that most recently replaced a blank.</summary>
    public Transient? Refreshing { get; private set; }

    public void SetQuestion(Question question)
    {
        if (question == _question)
            return;

        Empty();
        for (var i = 0; i < question.Phonics!.Count; i++)
        {
            var blank = PhonicsBlank.Spawn(activity);
            blank.SetAsNext(i == 0);
            AddToContent(i, blank);
        }

        _question = question;
        contentBackground.Enabled = true;
    }

    public void Empty()
    {
        _slots.ForEach(static item => item.Delete());
        _slots.Clear();
        _question = null;
        contentBackground.Enabled = false;
    }

    public void AddToContent(int index, PhonicsSlot child)
    {
        SetDependant(child);
        child.SetParent(contentParent.SceneObject, worldPositionStays: false);
        child.LocalPosition = Vector3.Zero;
        child.LocalScale = Vector3.One;
        child.Transform.SiblingIndex = index;
        _slots.Insert(index, child);
    }

    /// <summary>Turns the blanks that have been answered into letters, and marks the next one.</summary>
    public void RefreshProgressText()
    {
        if (_question == null)
            return;

        for (var i = 0; i < _slots.Count; i++)
        {
            if (_slots[i] is not PhonicsBlank blank)
                continue;

            if (i < _question.Progress)
                FillBlank(i, _question.Phonics![i]);
            else if (i == _question.Progress)
                blank.SetAsNext(true);
        }
    }

    public void PunchAllPhonemes()
    {
        for (var i = 0; i < _slots.Count; i++)
            PunchPhoneme(i);
    }

    public void PunchPhoneme(int phonemeIndex)
    {
        if (_question != null)
            _slots[phonemeIndex].Punch();
    }

    public Vector3 GetPhonemeCanvasPosition(int index) => _slots[index].Position;

    /// <summary>The point in the world that is seen behind a blank, at the monster's distance from the camera.</summary>
    /// <returns>A point below the monster if there is none.</returns>
    public Vector3 GetPhonemeWorldPosition(int index, Physical monster)
    {
        var camera = GameCamera.VirtualCameraRender;
        var ray = camera.RayThrough(GameCanvas.CanvasToScreen(GetPhonemeCanvasPosition(index)));
        var towardsCamera = (camera.Transform.Position - monster.Position).SetY(0).DirectionOrZero();
        return ray.HitPlane(monster.Position, towardsCamera) ?? monster.Position - Vector3.UnitY;
    }

    private void FillBlank(int index, CurriculumPhonic phonic)
    {
        _slots[index].Delete();
        _slots.RemoveAt(index);
        var letter = PhonicsItem.Spawn(activity, phonic.Grapheme!.Symbol!);
        AddToContent(index, letter);
        Refreshing = letter.Punch();
        activity.PlaySound(Sfx.SpellHit);
    }
}
