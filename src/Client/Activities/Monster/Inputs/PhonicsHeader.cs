using System;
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
    private readonly List<Physical> _contentPhysicals = [];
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
        _contentPhysicals.ForEach(static item => item.Delete());
        _contentPhysicals.Clear();
        contentBackground.Enabled = false;
    }

    public void AddToContent(int index, Physical child)
    {
        SetDependant(child);
        child.SetParent(contentParent.SceneObject, worldPositionStays: false);
        child.LocalPosition = Vector3.Zero;
        child.LocalScale = Vector3.One;
        child.Transform.SiblingIndex = index;
        _contentPhysicals.Insert(index, child);
    }

    /// <summary>Turns the blanks that have been answered into letters, and marks the next one.</summary>
    public void RefreshProgressText()
    {
        if (_question == null)
            return;

        for (var i = 0; i < _contentPhysicals.Count; i++)
        {
            if (_contentPhysicals[i] is not PhonicsBlank blank)
                continue;

            if (i < _question.Progress)
                FillBlank(i, _question.Phonics![i]);
            else if (i == _question.Progress)
                blank.SetAsNext(true);
        }
    }

    public void PunchAllPhonemes()
    {
        for (var i = 0; i < _contentPhysicals.Count; i++)
            PunchPhoneme(i);
    }

    public void PunchPhoneme(int phonemeIndex)
    {
        if (_question == null)
            return;

        var slot = _contentPhysicals[phonemeIndex] as PhonicsSlot ?? throw new NotImplementedException();
        slot.Punch();
    }

    public Vector3 GetPhonemeCanvasPosition(int index) => _contentPhysicals[index].Position;

    /// <summary>The point in the world that is seen behind a blank, at the monster's distance from the camera.</summary>
    public Vector3 GetPhonemeWorldPosition(int index, Physical monster)
    {
        var camera = GameCamera.VirtualCameraRender;
        var ray = camera.RayThrough(GameCanvas.CanvasToScreen(GetPhonemeCanvasPosition(index)));
        var towardsCamera = (camera.Transform.Position - monster.Position).SetY(0).DirectionOrZero();
        return ray.HitPlane(monster.Position, towardsCamera) ?? monster.Position - Vector3.UnitY;
    }

    private void FillBlank(int index, CurriculumPhonic phonic)
    {
        _contentPhysicals[index].Delete();
        _contentPhysicals.RemoveAt(index);
        var letter = PhonicsItem.Spawn(activity, phonic.Grapheme!.Symbol!);
        AddToContent(index, letter);
        Refreshing = letter.Punch();
        activity.PlaySound(Sfx.SpellHit);
    }
}
