/*
 * Builds queues of audio clips and pauses that spell a word aloud, and plays them.
 * LoadPhonicAudioQueue turns an emphasis index into an EmphasisType, picks the matching queue
 * method and calls it. The queue methods differ in the pattern they pass to Build, which loads the
 * clips, waits for all of them and then lets the pattern fill the queue. The result is a Future,
 * so it has no value until loading ends. The two PlayAudioQueue routines then walk a finished
 * queue without removing its items.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.CurriculumObjects;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using AudioQueue = System.Collections.Generic.Queue<Client.Learning.AudioQueueItem>;

namespace Client.Learning;

/// <summary>Sounds out words phoneme by phoneme, optionally emphasising one phoneme.</summary>
public static class PhonoSpellingExtensions
{
    /// <summary>
    /// Seconds, like the other pause lengths here; GetTotalDuration multiplies by 1000 to get
    /// milliseconds.
    /// </summary>
    public const float InterPhonemePauseTime = 1.0f;
    public const float EmphasisPauseTime = 1.5f;
    /// <summary>
    /// Follows the word in the first round of the initial sound pattern, before the phoneme starts
    /// again.
    /// </summary>
    public const float InitialSoundEmphasisPauseTime = 2.8333f;
    public const int EmphasisRepeatCount = 3;

    /// <summary>
    /// No loop index can equal -1, so EnqueueAll then queues each phoneme just once.
    /// </summary>
    private const int NoEmphasis = -1;

    /// <summary>The phoneme that is emphasised when a word is sounded out.</summary>
    public enum EmphasisType
    {
        None = 0,
        InitialSound = 1,
        FinalSound = 2,
        MedialSound = 3,
        PhonospellBuilderPreview = 4,
    }

    /// <param name="emphasisIndex">The index of the phoneme to emphasise, or -1.</param>
    public static Future<AudioQueue> LoadPhonicAudioQueue(this CurriculumWord curriculumWord, int emphasisIndex) =>
        GetPhonoSpellingAudioQueueFunc(FindEmphasisType(curriculumWord, emphasisIndex))(curriculumWord, emphasisIndex);

    /// <summary>
    /// With three phonemes last is 2, so -1 gives None, 0 InitialSound, 1 MedialSound, 2
    /// FinalSound, and 3 is logged and gives None. The word must have its Phonics list.
    /// </summary>
    public static EmphasisType FindEmphasisType(CurriculumWord word, int emphasisIndex)
    {
        var last = word.Phonics!.Count - 1;
        switch (emphasisIndex)
        {
            case NoEmphasis:
                return EmphasisType.None;
            // Tested before the last index, so the sole phoneme of a one-phoneme word counts as
            // the initial sound.
            case 0:
                return EmphasisType.InitialSound;
            case var index when index == last:
                return EmphasisType.FinalSound;
            case var index when index > 0 && index < last:
                return EmphasisType.MedialSound;
            default:
                Log.Error($"Unrecognised emphasis index of {emphasisIndex}. Defaulting to no emphasis");
                return EmphasisType.None;
        }
    }

    /// <summary>
    /// Returns the method without calling it. FindEmphasisType never yields
    /// PhonospellBuilderPreview; that value is for callers that choose a type themselves, and it
    /// shares the pattern of None.
    /// </summary>
    public static Func<CurriculumWord, int, Future<AudioQueue>> GetPhonoSpellingAudioQueueFunc(EmphasisType emphasis) => emphasis switch
    {
        EmphasisType.None or EmphasisType.PhonospellBuilderPreview => GetAudioQueueForPhonospellBuilderPreview,
        EmphasisType.InitialSound => GetAudioQueueForInitialSound,
        EmphasisType.FinalSound => GetAudioQueueForFinalSound,
        EmphasisType.MedialSound => GetAudioQueueForMedialSound,
        _ => throw new ArgumentOutOfRangeException(nameof(emphasis)),
    };

    /// <summary>Queues all phonemes and then the word, twice.</summary>
    public static Future<AudioQueue> GetAudioQueueForPhonospellBuilderPreview(CurriculumWord curriculumWord, int emphasisIndex) =>
        Build(curriculumWord, curriculumWord.Phonics!, static (queue, word, sounds) =>
        {
            // The phonemes take text indexes from 0, and the word takes sounds.Count, one past the
            // last. Three phonemes give 6 items, the word 2, the second round 6 and 1: 15 in all.
            EnqueueAll(queue, sounds);
            EnqueueClip(queue, word, EmphasisPauseTime, AudioQueueItem.QueuedAudioType.Word, sounds.Count);
            EnqueueAll(queue, sounds);
            // A pause of 0 adds no item, so the queue ends with the word.
            EnqueueClip(queue, word, 0, AudioQueueItem.QueuedAudioType.Word, sounds.Count);
        });

    /// <summary>Queues the first phoneme three times and then the word, twice.</summary>
    public static Future<AudioQueue> GetAudioQueueForInitialSound(CurriculumWord curriculumWord, int emphasisIndex) =>
        Build(curriculumWord, [curriculumWord.Phonics!.First()], static (queue, word, sounds) =>
        {
            // Text index 0 stands for the phoneme and 1 for the word, since just one phoneme is
            // loaded for this pattern.
            EnqueueEmphasis(queue, sounds[0], EmphasisRepeatCount, 0);
            EnqueueClip(queue, word, InitialSoundEmphasisPauseTime, AudioQueueItem.QueuedAudioType.Word, 1);
            EnqueueEmphasis(queue, sounds[0], EmphasisRepeatCount, 0);
            EnqueueClip(queue, word, 0, AudioQueueItem.QueuedAudioType.Word, 1);
        });

    /// <summary>Queues the word and then the last phoneme three times, twice.</summary>
    public static Future<AudioQueue> GetAudioQueueForFinalSound(CurriculumWord curriculumWord, int emphasisIndex) =>
        Build(curriculumWord, [curriculumWord.Phonics!.Last()], static (queue, word, sounds) =>
        {
            // The word comes first here, so it has text index 0 and the phoneme has 1.
            EnqueueClip(queue, word, EmphasisPauseTime, AudioQueueItem.QueuedAudioType.Word, 0);
            EnqueueEmphasis(queue, sounds[0], EmphasisRepeatCount, 1);
            // Adds to the pause after the third repeat: 1 + 1 = 2 seconds pass before the word is
            // heard again.
            queue.Enqueue(new AudioQueueItem(InterPhonemePauseTime));
            EnqueueClip(queue, word, EmphasisPauseTime, AudioQueueItem.QueuedAudioType.Word, 0);
            EnqueueEmphasis(queue, sounds[0], EmphasisRepeatCount, 1);
        });

    /// <summary>Queues all phonemes and the word, then repeats them with the emphasised phoneme said three times.</summary>
    public static Future<AudioQueue> GetAudioQueueForMedialSound(CurriculumWord curriculumWord, int emphasisIndex) =>
        Build(curriculumWord, curriculumWord.Phonics!, (queue, word, sounds) =>
        {
            EnqueueAll(queue, sounds);
            EnqueueClip(queue, word, EmphasisPauseTime, AudioQueueItem.QueuedAudioType.Word, sounds.Count);
            // Three phonemes with index 1 are said 1, 3 and 1 times. The lambda is not static
            // because it captures emphasisIndex.
            EnqueueAll(queue, sounds, emphasisIndex);
            EnqueueClip(queue, word, 0, AudioQueueItem.QueuedAudioType.Word, sounds.Count);
        });

    public static Future<AudioClip> GetAudioClip(this CurriculumWord word) =>
        ClipOf(CurriculumAssetMap.LoadAssets<CurriculumWordAssetMapping, WordAssets>(word, null), static assets => assets.AudioClip!);

    public static Future<AudioClip> GetAudioClip(this CurriculumPhoneme phoneme) =>
        ClipOf(CurriculumAssetMap.LoadAssets<PhonemeAssetMapping, PhonemeAssets>(phoneme, null), static assets => assets.AudioClip!);

    /// <param name="pauseTime">The length in seconds of the pause that is queued after the sound; 0 for none.</param>
    public static void EnqueueClip(this AudioQueue queue, AudioClip clip, float pauseTime, AudioQueueItem.QueuedAudioType type, int textIndex)
    {
        // Clip and pause are separate items, and the clip must come first: the pause is what
        // spaces it from the next sound.
        queue.Enqueue(new AudioQueueItem(type, clip, textIndex));
        if (pauseTime > 0)
            queue.Enqueue(new AudioQueueItem(pauseTime));
    }

    /// <summary>
    /// A pause follows each repeat, the last one too. A count of 0 queues nothing.
    /// </summary>
    public static void EnqueueEmphasis(this AudioQueue queue, AudioClip clip, int emphasisCount, int textIndex)
    {
        for (var i = 0; i < emphasisCount; i++)
            EnqueueClip(queue, clip, InterPhonemePauseTime, AudioQueueItem.QueuedAudioType.Phoneme, textIndex);
    }

    /// <summary>Returns the total length of the clips and pauses, in milliseconds.</summary>
    public static int GetTotalDuration(this AudioQueue queue) => queue.Sum(static item => (int)(item.Duration * 1000));

    /// <summary>A routine that plays the queue, starting each pause when the preceding clip has ended. Not used at present.</summary>
    public static IEnumerator PlayAudioQueue(this AudioQueue queue, Scope scope)
    {
        foreach (var item in queue)
            yield return item.Play(scope);
    }

    /// <summary>A routine that plays the queue on the timing of its pauses alone, without waiting for clips to end.</summary>
    public static IEnumerator PlayAudioQueue(this AudioQueue queue, Scope? scope, Func<AudioQueueItem, IEnumerator> playAudioFunc, int offsetMS)
    {
        // An offset of 0 or less is skipped, so the first clip starts without a wait.
        if (offsetMS > 0)
            yield return offsetMS;
        foreach (var item in queue)
        {
            // A clip runs in its own coroutine, so the next pause counts from the clip's start. A
            // clip of 0.6 seconds before a pause of 1 second leaves 0.4 seconds of silence.
            if (item.Type == AudioQueueItem.QueuedAudioType.Pause)
                yield return item.Duration;
            else
                CurriculumAssetMap.StartCoroutine(scope, () => playAudioFunc(item));
        }
    }

    /// <summary>
    /// The loop index is also the text index, so the repeats of an emphasised phoneme all keep its
    /// place in the word.
    /// </summary>
    private static void EnqueueAll(AudioQueue queue, IReadOnlyList<AudioClip> sounds, int emphasisIndex = NoEmphasis)
    {
        for (var i = 0; i < sounds.Count; i++)
            EnqueueEmphasis(queue, sounds[i], i == emphasisIndex ? EmphasisRepeatCount : 1, i);
    }

    /// <summary>
    /// Shared by the queue methods; fill receives the word clip and the phoneme clips in the order
    /// of phonics, whichever finished loading first.
    /// </summary>
    private static Future<AudioQueue> Build(
        CurriculumWord curriculumWord, IEnumerable<CurriculumPhonic?> phonics, Action<AudioQueue, AudioClip, IReadOnlyList<AudioClip>> fill)
    {
        var word = GetAudioClip(curriculumWord);
        // ToArray starts each load once. A lazy sequence would load again when it is read for the
        // queue.
        var sounds = phonics.Select(static phonic => GetAudioClip(phonic!.Phoneme!)).ToArray();
        var result = new Future<AudioQueue>();
        // The clip values are read in this handler because they are not there until the barrier is
        // done.
        new Barrier([word, .. sounds]).Deleted += _ =>
        {
            var queue = new AudioQueue();
            fill(queue, word.Value, [.. sounds.Select(static sound => sound.Value)]);
            result.SetValue(queue);
        };
        // Handed back before the queue exists; the handler above sets its value later.
        return result;
    }

    /// <summary>
    /// Turns a future of loaded assets into a future of the one clip that the selector takes from
    /// them.
    /// </summary>
    private static Future<AudioClip> ClipOf<T>(Future<T> assets, Func<T, AudioClip> clip)
    {
        var future = new Future<AudioClip>();
        assets.Deleted += _ => future.SetValue(clip(assets.Value));
        return future;
    }
}
