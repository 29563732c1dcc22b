using Tests.Support;
using Xunit;
using Xunit.Sdk;
using Xunit.v3;

// The engine and the program keep their state in static fields, so a process can run only one test at a time.
[assembly: Parallelization(Mode = ParallelMode.None)]
[assembly: AssemblyFixture(typeof(ProgramStatics))]
[assembly: TimeLimit]
[assembly: TestCollectionOrderer<NameOrder>]
[assembly: TestClassOrderer<NameOrder>]
[assembly: TestMethodOrderer<NameOrder>]
[assembly: TestCaseOrderer<NameOrder>]
