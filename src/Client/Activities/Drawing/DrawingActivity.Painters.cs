using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Learning;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Drawing;

// The classmates who paint, and their pictures and titles.
public sealed partial class DrawingActivity
{
    private const int OneAfterAnotherMs = 500;
    private const float ChanceOfTrueTitle = 0.5f;

    public List<PainterData> Painters { get; } = [];

    /// <summary>The classmate whose turn it is; null before the first turn.</summary>
    public PainterData? CurrentPainter { get; private set; }

    public int NumPaintingsLeftToView => Painters.FindAll(static painter => !painter.Easel.Available.IsDeleted).Count;

    /// <summary>A routine in which the classmates come in one after another. It ends when all are painting.</summary>
    public IEnumerator BringInPainters()
    {
        List<Transient> entrances = [];
        foreach (var painter in Painters)
        {
            painter.Bot.Instantiate();
            entrances.Add(NewCoroutine(painter.Bot.Start));
            yield return OneAfterAnotherMs;
        }

        foreach (var entrance in entrances)
            yield return entrance;
    }

    private void ChoosePaintings()
    {
        var words = ActivityData.CurriculumWords!.OfType<CurriculumWord>().ToList();
        foreach (var word in words.Take(_numStudents))
        {
            var others = words.FindAll(other => other.ID != word.ID && !SimilarWords.AreSimilar(word, other));
            var named = others.Count == 0 || Rand.NextBool(ChanceOfTrueTitle) ? word : Rand.RandomItem(others);
            Painters.Add(new PainterData(AssetsOf(word), AssetsOf(named)));
        }
    }

    private PainterAssetData AssetsOf(CurriculumWord word)
    {
        var structure = AssetLoader.Structures[word];
        return new PainterAssetData(word, structure, AssetLoader.Get<WordAssets>(word.ID)!, AssetLoader.Get<StructureAssets>(structure.ID)!);
    }

    /// <summary>Creates the classmates: first those of the child's own class, then characters of the stories for the remaining places.</summary>
    private void CreatePainters()
    {
        var classmates = Pellora.WorldService?.ClassMates.ClassmatesData?.Select(static classmate => classmate.StudentData).ToList() ?? [];
        var names = Actors.NpcStudentNames.ToList();
        for (var i = 0; i < Painters.Count; i++)
        {
            var painter = Painters[i];
            var look = classmates.Count > 0 ? Rand.PopRandom(classmates) : null;
            painter.Bot = new DrawingStudentBot(this, painter, look == null ? Rand.PopRandom(names) : ActorNames.Classmate, i, look);
            painter.Easel.OnInteract += _ => StartViewingPainting(painter);
        }
    }

    /// <summary>One classmate with a picture and a title.</summary>
    public sealed class PainterData(PainterAssetData displayedItem, PainterAssetData writtenItem)
    {
        public DrawingStudentBot Bot { get; internal set; } = null!;

        public PainterAssetData DisplayedItem { get; } = displayedItem;

        public PainterAssetData WrittenItem { get; } = writtenItem;

        /// <summary>The recordings by voice. The narrator names the thing in the picture, and the classmate the thing in the title.</summary>
        public Dictionary<Type, VoiceOverAssets> SpokenSentence { get; } = new()
        {
            [NarratorVoice] = displayedItem.SpokenBy(NarratorVoice),
            [StudentVoice] = writtenItem.SpokenBy(StudentVoice),
        };

        public bool PictureMatchesDescription => DisplayedItem.Word.ID == WrittenItem.Word.ID;

        public string TargetPhrase => WrittenItem.Word.Text!;

        public Easel Easel => Bot.DrawingEasel;

        internal Coroutine Say(Type voice, Actor speaker, Scope scope)
        {
            var speech = scope.NewCoroutine(() => ClientExtensions.PlayClips(SpokenSentence[voice].AudioClips.OfType<AudioClip>(), scope));
            speaker.ActorController.Animator.SpeakWhile(speech);
            return speech;
        }
    }
}
