using System;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>Returns the memory that loading has left unused to the operating system.</summary>
internal static class MemoryCompactor
{
    /// <summary>A compaction stops all threads for about a tenth of a second, so it runs only after this much has been allocated.</summary>
    private const long LeastAllocatedBytes = 24 << 20;

    private static long _allocatedAtLastRun;

    public static void Compact()
    {
        var allocated = GC.GetTotalAllocatedBytes();
        if (allocated - _allocatedAtLastRun < LeastAllocatedBytes)
            return;
        _allocatedAtLastRun = allocated;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        TrimNativeHeap();
    }

    // A software renderer keeps textures on the C heap, which the GNU C library does not shrink by itself.
    private static unsafe void TrimNativeHeap()
    {
        if (NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim))
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }
}
