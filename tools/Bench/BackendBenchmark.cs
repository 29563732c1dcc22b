/*
 * Runs the real client in an engine host against a backend process in a temporary folder, and
 * times its start, a stored sign-in, the loading of many words and the reading of flags. The steps
 * of Measure build on each other: the first sign-in prepares the second, and the saved account is
 * enlarged while the backend is stopped. Run steps the host in real time until some work ends, and
 * records the longest frame in a field that Measure resets and reads.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;
using Client;
using Client.Account;
using Client.EntrySequence;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;

namespace WrenfoldTools.Bench;

/// <summary>Measures a child's account on a local backend, while the program runs at 60 frames a second.</summary>
public sealed class BackendBenchmark : Benchmark
{
    private const int Words = 10_000;
    /// <summary>
    /// About 16.7 milliseconds.
    /// </summary>
    private const double FrameMilliseconds = 1000 / 60.0;

    /// <summary>The longest frame since the last reset, in milliseconds.</summary>
    private double _longestFrame;

    public override string Area => "backend";

    public override IEnumerable<Figure> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("bench-").FullName;
        BackendProcess.SignInAs("child");
        // Must be set before Prepare reads the server's address from the deployment settings. The
        // path lies in the temporary folder, which is also the backend's working directory.
        Environment.SetEnvironmentVariable(DeploymentSettings.Variable, Path.Combine(folder, "build/backend/deployment.json"));
        // Declared outside the try block, so that the backend is also stopped if a measurement
        // fails.
        BackendProcess? backend = null;
        try
        {
            var start = Stopwatches.Milliseconds(() => backend = new BackendProcess(folder));
            yield return new Figure("The backend is ready after its start", start / 1000, 1, "s");

            using (var host = new EngineHost(new EngineOptions { DataFolder = Path.Combine(folder, "data") }))
            {
                Prepare();
                // This first sign-in is not reported. It leaves behind the stored one that the
                // next call measures.
                Enter(host);
                yield return new Figure("A stored sign-in, until the account is there", Enter(host), 0.5, "s");

                // Changing a flag makes the backend save the account, whose file then gets more words before the restart.
                SetFlag(host);
                backend!.Dispose();
                // Keeps the finally block from disposing the old process again if the restart
                // fails.
                backend = null;
                FillWith(Words, Path.Combine(folder, "build/backend/accounts/child.json"));
                // The new process has to read the enlarged file. RunningBackend tries the port of
                // the last run first, so the signed-in program can go on using its address.
                backend = new BackendProcess(folder);
                // Forgets the frames of the sign-in, so that only those of the loading count.
                _longestFrame = 0;
                var learning = Pellora.WorldService!.LearningData;
                yield return new Figure($"{Words:N0} words loaded in 100 pages", Run(host, learning.Initialise()), 2.5, "s");
                // An incomplete load would otherwise be reported as a fast one.
                if (learning.GetAll().Count != Words)
                    throw new InvalidOperationException($"There are {learning.GetAll().Count} words.");
                // Valid only after the figure above, whose Run call updates the field.
                yield return new Figure("Longest frame while the words load", _longestFrame, 2, "ms");

                foreach (var figure in MeasureFlags())
                    yield return figure;
                var garbage = Stopwatches.AllocatedBytes(() => host.Step(), warmUp: 300);
                yield return new Figure($"Garbage of {Stopwatches.AllocationCalls} signed-in frames", garbage, 0, "bytes");
            }
        }
        finally
        {
            // Dispose waits until the process has ended, so it no longer uses the folder when that
            // is deleted.
            backend?.Dispose();
            Directory.Delete(folder, recursive: true);
        }
    }

    private static void Prepare()
    {
        WrenfoldApp.BuildManifest = new BuildManifest
        {
            Product = Product.WrenfoldWorld,
            Platform = BuildPlatform.Windows,
            ServerAddress = DeploymentSettings.Current.Backend,
        };
        DeviceInfo.Initialize();
        EngineMessagesProxy.Initialise();
        // Steps the transients at each update of the engine. Run waits for such work to end, so
        // without this it would make no progress.
        EngineMessagesProxy.Instance.OnUpdate += SetupApplicationSequence.StepTransients;
    }

    private static IEnumerable<Figure> MeasureFlags()
    {
        var flags = Pellora.WorldService!.FlagStore;
        void ReadFlags()
        {
            for (var i = 0; i < 1_000_000; i++)
                flags.GetValue(InGameFlags.Coins, 0);
        }

        // 20 milliseconds for a million reads come to 20 nanoseconds each.
        yield return new Figure("1,000,000 flags read", Stopwatches.MedianMilliseconds(ReadFlags, calls: 10, warmUp: 3), 20, "ms");
        yield return new Figure("Garbage of 1,000,000 flags read", Stopwatches.AllocatedBytes(ReadFlags, calls: 1, warmUp: 1), 0, "bytes");
    }

    /// <summary>
    /// Replaces the words in a saved account with copies of its first one, so the file must already
    /// hold at least one word. The keys run from "word 0" to "word 9999" for 10,000 words, as a
    /// word is identified by its key and category.
    /// </summary>
    private static void FillWith(int words, string file)
    {
        var account = JObject.Parse(File.ReadAllText(file));
        var list = (JArray)account["world"]!["TrackedElement"]!;
        var word = (JObject)list[0];
        list.ReplaceAll(Enumerable.Range(0, words).Select(number => new JObject(word) { ["Key"] = $"word {number}" }));
        File.WriteAllText(file, account.ToString());
    }

    /// <summary>Signs the child in, and returns the seconds until the account is loaded.</summary>
    private double Enter(EngineHost host) =>
        Run(host, Pellora.Initialise(Endpoint.VelmontWorld).AsTransient()) + Run(host, Pellora.Connect(true, null));

    private static void SetFlag(EngineHost host)
    {
        Pellora.WorldService!.FlagStore.Set(InGameFlags.Coins, 1);
        Pellora.WorldService.Flush();
        host.Step();
    }

    /// <summary>
    /// Wraps the routine as work that the engine's updates can step. The routine is handed over as
    /// it is, so it can run only once.
    /// </summary>
    private double Run(EngineHost host, IEnumerator routine) => Run(host, new Coroutine(() => routine));

    /// <summary>Runs the program in real time until the work ends, and returns the seconds that this took. Also updates the longest frame.</summary>
    private double Run(EngineHost host, Transient work)
    {
        var start = Stopwatch.GetTimestamp();
        RunUntil(() => work.IsDeleted, () =>
        {
            // Only the step is timed, without the pause that follows.
            var frame = Stopwatches.Milliseconds(() => host.Step());
            _longestFrame = Math.Max(_longestFrame, frame);
            // Waits for the rest of the frame: 12.7 milliseconds after a step of 4, none after a
            // step of 20. The lower limit matters, as Sleep rejects negative times or takes them
            // as endless.
            Thread.Sleep(TimeSpan.FromMilliseconds(Math.Max(0, FrameMilliseconds - frame)));
        });

        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }
}
