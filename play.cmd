@echo off
rem Builds the game and opens it. Everything it needs comes along.
setlocal
rem This also enters a folder on another computer, as a drive.
pushd "%~dp0"
set game=src\K7\bin\Release\net10.0\K7.dll
set begun=artifacts\begun
set built=artifacts\built
set said=artifacts\said.txt

if not exist src (
    echo K7 is still packed. Extract the whole ZIP file, and start play.cmd from the new folder.
    goto failed
)
rem Where it was just installed, or an older one for 32 bits comes first, the right one is found in its usual place.
dotnet --version >nul 2>nul
if not %errorlevel%==0 set "PATH=%ProgramFiles%\dotnet;%PATH%"
dotnet --version >nul 2>nul
if not %errorlevel%==0 (
    echo K7 needs the .NET 10 SDK: https://dotnet.microsoft.com/download/dotnet/10.0
    goto failed
)
if not exist artifacts mkdir artifacts

rem The game is there, and nothing has changed since.
if not exist %game% goto build
if not exist %built% goto build
call :look %built% IO.FileSystemInfo "exit 0"
if %errorlevel%==3 goto open

:build
echo. >%begun%
rem Whoever only plays needn't wait until the code is looked through for what its authors should mend.
set RunAnalyzers=false
rem A source of libraries that doesn't answer is asked again for each of them. With usual pauses that takes three minutes.
set NUGET_ENHANCED_NETWORK_RETRY_DELAY_MILLISECONDS=100
rem With "||" a step also counts as failed when another start still holds the file that it writes to.
echo 1/3 Fetching libraries and building the packer
dotnet build src/Packer --configuration Release -p:SkipContent=true >%said% 2>&1 || goto tell
echo 2/3 Drawing the pictures and playing the music
rem With 128 MB for what is thrown away at once the cores seldom wait for each other, and with 64 MB for what is thrown away
rem a little later all of it stays below 2 GB.
set DOTNET_GCgen0size=8000000
set DOTNET_GCGen1MaxBudget=4000000
dotnet src\Packer\bin\Release\net10.0\K7.Packer.dll pack content artifacts/content
if not %errorlevel%==0 goto failed
set DOTNET_GCgen0size=
set DOTNET_GCGen1MaxBudget=
echo 3/3 Finishing the game
dotnet build src/K7 --configuration Release -p:SkipContent=true >%said% 2>&1 || goto tell
dotnet msbuild src/K7 -target:PlaceContent -p:Configuration=Release >%said% 2>&1 || goto tell
rem What was edited meanwhile is built at the next start. To the compiler it has to look newer than what was made of the old
rem text. Only files tell: the build itself adds some to the folders.
call :look %begun% IO.FileInfo "$item.LastWriteTime = Get-Date; $script:code = 0"
if %errorlevel%==3 echo. >%built%

:open
dotnet %game% %*
if not %errorlevel%==0 goto failed
popd
exit /b 0

:tell
type %said%
%SystemRoot%\System32\find "error NU1" %said% >nul
if %errorlevel%==0 echo The libraries that K7 needs couldn't be fetched. Is this computer online? If it is, "dotnet nuget list source" has to name NuGet's own source.

:failed
rem Who started this by a double click has a moment to read.
pause
popd
exit /b 1

rem Does something with each thing of the given kind that is newer than the given file, and ends with 3 when there is none. What a
rem build makes isn't even looked at: that is most of the files. Capital letters count there, as the sources have folders named
rem "Obj" and "Names".
:look
powershell -NoProfile -Command ^
    "$since = (Get-Item %1).LastWriteTime; $code = 3;" ^
    "function Look($items) { foreach ($item in $items) {" ^
    "    if ($item.Name -cnotin 'bin', 'obj', 'names', 'SysPath.Prefab.cs') {" ^
    "        if ($item -is [%2] -and $item.LastWriteTime -gt $since) { %~3 };" ^
    "        if ($item -is [IO.DirectoryInfo]) { Look $item.GetFileSystemInfos() } } } };" ^
    "Look (Get-Item src, content, Directory.*); exit $code"
exit /b %errorlevel%
