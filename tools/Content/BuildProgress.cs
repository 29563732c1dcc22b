using System;
using System.Diagnostics;
using System.IO;
using System.Threading;

namespace WrenfoldTools.Content;

/// <summary>Reports at intervals which phase a content build is in and how many of its jobs are done.</summary>
/// <remarks>A build that ends before the first report is due prints nothing.</remarks>
public sealed class BuildProgress : IDisposable
{
    private readonly TextWriter _output;
    private readonly Timer _timer;
    private readonly Stopwatch _elapsed = Stopwatch.StartNew();
    private readonly Lock _gate = new();
    private string _phase = "waiting for another build";
    private int _total;
    private int _done;

    /// <param name="output">Receives one line for each report.</param>
    /// <param name="interval">The time before the first report, and between two reports.</param>
    public BuildProgress(TextWriter output, TimeSpan interval)
    {
        _output = output;
        _timer = new Timer(_ => Report(), null, interval, interval);
    }

    public void Dispose() => _timer.Dispose();

    internal void Begin(string phase, int total)
    {
        lock (_gate)
        {
            _phase = phase;
            _total = total;
            _done = 0;
        }
    }

    internal void Advance()
    {
        lock (_gate)
            _done++;
    }

    private void Report()
    {
        lock (_gate)
        {
            var count = _total > 0 ? $", {_done} of {_total}" : "";
            _output.WriteLine($"Building content: {_phase}{count} ({_elapsed.Elapsed.TotalSeconds:0} s)");
        }
    }
}
