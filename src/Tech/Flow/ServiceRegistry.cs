using System;
using System.Threading;

namespace Tech.Flow;

/// <summary>All services that are neither deleted nor cancelled, in the order of their creation.</summary>
/// <remarks>
/// Services may join and leave on any thread. One that leaves only empties its slot; the gaps close when the next
/// pass takes its snapshot, or when the array is full.
/// </remarks>
internal static class ServiceRegistry
{
    private const int NoSlot = -1;

    private static readonly Lock Gate = new();
    private static Service?[] _services = new Service?[256];
    private static int _count;
    private static int _gaps;
    private static Service?[] _snapshot = [];
    private static int _snapshotCount;

    public static void Join(Service service)
    {
        lock (Gate)
        {
            if (_count == _services.Length)
            {
                CloseGaps();
                if (_count > _services.Length / 2)
                    Array.Resize(ref _services, _services.Length * 2);
            }

            service.Slot = _count;
            _services[_count++] = service;
        }
    }

    public static void Leave(Service service)
    {
        lock (Gate)
        {
            // Leaving twice must not empty a slot that now belongs to another service.
            if (service.Slot == NoSlot)
                return;
            _services[service.Slot] = null;
            service.Slot = NoSlot;
            _gaps++;
        }
    }

    public static void StepAll()
    {
        TakeSnapshot();
        try
        {
            // Read the count each time, because a nested pass ends this one.
            for (var i = 0; i < _snapshotCount; i++)
                _snapshot[i]!.StepIfRunning();
        }
        finally
        {
            Array.Clear(_snapshot, 0, _snapshotCount);
            _snapshotCount = 0;
        }
    }

    private static void TakeSnapshot()
    {
        lock (Gate)
        {
            CloseGaps();
            if (_snapshot.Length < _count)
                _snapshot = new Service?[_services.Length];
            Array.Copy(_services, _snapshot, _count);
            _snapshotCount = _count;
        }
    }

    private static void CloseGaps()
    {
        if (_gaps == 0)
            return;
        var kept = 0;
        for (var i = 0; i < _count; i++)
        {
            var service = _services[i];
            if (service == null)
                continue;
            service.Slot = kept;
            _services[kept++] = service;
        }

        Array.Clear(_services, kept, _count - kept);
        _count = kept;
        _gaps = 0;
    }
}
