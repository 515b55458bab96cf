using System.Globalization;
using System.Runtime.CompilerServices;

namespace Driftward.Tests;

/// <summary>Keeps the machine's locale out of the tests.</summary>
internal static class TestLocale
{
    [ModuleInitializer]
    internal static void Set() => CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
