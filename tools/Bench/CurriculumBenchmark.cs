/*
 * Builds the state of a running program step by step, in one engine whose Boot does nothing, and
 * times the curriculum code in it. The steps of the inner Measure depend on each other: assets and
 * culture are set up first, then the classroom collections are loaded, and the words and the
 * course are taken from them. The collections of the world come last, because Load unloads what
 * was loaded before. CollectionManager holds its content statically, so the figures cannot be
 * reordered freely.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client;
using Client.Account;
using Client.EntrySequence;
using Client.Learning;
using Client.Localisation;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Lessons;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Flow;
using Tech.Localisation;
using Tech.Pellora;
using Velmont.Curriculum.Data.Serialization;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;

namespace WrenfoldTools.Bench;

/// <summary>Measures loading the curriculum in both editions, and scheduling the lessons of a class.</summary>
public sealed class CurriculumBenchmark : Benchmark
{
    private const int Words = 40;
    private const int TaughtLessons = 5000;

    public override string Area => "curriculum";

    public override IEnumerable<Figure> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("bench-").FullName;
        try
        {
            // The inner iterator owns the host. This loop disposes it, even after an exception,
            // before the folder is deleted.
            foreach (var figure in Measure(folder))
                yield return figure;
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static IEnumerable<Figure> Measure(string folder)
    {
        using var host = new EngineHost(new EngineOptions { Packs = [BuiltContent.Pack], DataFolder = folder, Boot = static () => { } });
        SetupApplicationSequence.HookIntoFrames();
        DeviceInfo.Initialize();
        AssetMappings.Initialize();
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUk, refresh: false, setByUser: false, setDevicePrefs: false);

        // The program has done both before it loads the curriculum.
        Wait(host, new Coroutine(static () => LocalisationManager.EngineLoad()));
        DocumentSerializer.WarmUp();
        // Taken before the first load, so that the difference covers what stays in memory after
        // it. A megabyte is 1,000,000 bytes here.
        var before = Memory();
        // A single call without warm-up, since only the first load includes the one-time costs.
        // The figure after a restart warms up three times and takes the median of nine calls.
        var first = Stopwatches.Milliseconds(() => Load(Collection.Classroom));
        var memory = (Memory() - before) / 1e6;
        yield return new Figure($"{Count(Collection.Classroom)} collections of the classroom, first time", first, 120, "ms");
        var afterRestart = Stopwatches.MedianMilliseconds(static () => Load(Collection.Classroom), calls: 9, warmUp: 3);
        yield return new Figure("Collections of the classroom, after a restart", afterRestart, 60, "ms");
        yield return new Figure("Collections of the classroom in memory", memory, 20, "MB");
        yield return new Figure("Change of the teaching culture", Stopwatches.MedianMilliseconds(() => ChangeCulture(host), calls: 9, warmUp: 3), 30, "ms");
        yield return new Figure($"Pictures and sounds of {Words} words", LoadWords(host), 6, "frames");

        EnterClassroom(host);
        var course = CollectionManager.CourseCollection.First();
        var scheduler = new LessonScheduler();
        var schoolClass = new Class();
        var title = $"A schedule of {course.GetAllLessons().Count} lessons after {TaughtLessons} others, and the next one";
        yield return new Figure(title, Stopwatches.MedianMilliseconds(() =>
        {
            scheduler.BuildSchedule(schoolClass, course);
            _ = scheduler.NextLesson;
        }), 2, "ms");
        yield return new Figure(
            $"{Count(Collection.GameWorld)} collections of the world",
            Stopwatches.MedianMilliseconds(static () => Load(Collection.GameWorld), calls: 9, warmUp: 3),
            60, "ms");
        CollectionManager.Unload();
    }

    /// <summary>
    /// HasFlag is true if all bits of the key are in the wanted value. With collections = 5, a key
    /// of 1 or 4 counts and a key of 2 does not.
    /// </summary>
    private static int Count(Collection collections) => CollectionManager.CurriculaJsonMap.Keys.Count(key => collections.HasFlag(key));

    /// <summary>
    /// Forces a full collection, so that garbage of earlier steps does not count as memory in use.
    /// </summary>
    private static long Memory() => GC.GetTotalMemory(forceFullCollection: true);

    private static void Load(Collection collections)
    {
        CollectionManager.Unload();
        CollectionManager.InitializeNonAsync(collections);
    }

    /// <summary>
    /// Passes the culture that is already set, so each call asks for the same work. The handler is
    /// added before the change starts, so that an early event is not missed, and removed
    /// afterwards, because this method runs repeatedly and the handlers would pile up.
    /// </summary>
    private static void ChangeCulture(EngineHost host)
    {
        var isDone = false;
        void Finish() => isDone = true;
        CollectionManager.OnTeachingCultureContentLoaded += Finish;
        CollectionManager.ChangeTeachingCulture(LocalisationManager.TeachingCulture);
        RunUntil(() => isDone, () => host.Step());
        CollectionManager.OnTeachingCultureContentLoaded -= Finish;
    }

    /// <summary>Loads the assets of some words, and returns the number of frames that this takes.</summary>
    private static int LoadWords(EngineHost host)
    {
        // The frames of this wait are not counted; only those of the barrier are returned.
        Wait(host, CurriculumAssetMap.Initialize());
        var words = CollectionManager.CurriculumWordCollection.Take(Words).ToArray();
        var page = new EmptyScope();
        var loading = new Barrier([.. words.Select(word => CurriculumAssetMap.LoadAssets<CurriculumWordAssetMapping, WordAssets>(word, page))]);
        var frames = Wait(host, loading);
        page.Delete();
        return frames;
    }

    /// <summary>Enters the classroom without an account, with three school terms and a class that has a long history.</summary>
    private static void EnterClassroom(EngineHost host)
    {
        WrenfoldApp.BuildManifest = new BuildManifest { Product = Product.WrenfoldTeacherPlatform, Platform = BuildPlatform.Windows, VersionNumber = "1.0" };
        var connecting = Pellora.Initialise(Endpoint.VelmontClassroom);
        RunUntil(() => connecting.IsCompleted, () => host.Step());
        Wait(host, new Coroutine(Pellora.ContinueOffline));
        var service = Pellora.ClassroomService!;
        // The lessons belong to none of the present courses.
        var history = Enumerable.Range(0, TaughtLessons).Select(
            static day => new HistoricalLesson { LessonId = Guid.NewGuid(), Scheduled = true, StartedAt = DateTime.UnixEpoch.AddDays(day) });
        service.SelectedClass = new TaughtClass(history);
        // The terms start on days 0, 120 and 240 from today and end on days 100, 220 and 340,
        // which leaves 20 days between them.
        var terms = Enumerable.Range(0, 3).Select(
            static term => new SchoolTerms { Start = Clock.Now.Date.AddDays(120 * term), End = Clock.Now.Date.AddDays(120 * term + 100) });
        service.School.School!.Terms = [.. terms];
    }
}
